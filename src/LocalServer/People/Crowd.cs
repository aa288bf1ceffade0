using LocalServer.Campaign;
using LocalServer.Heroes;
using QvApiModels.Hero;
using QvApiModels.Member;
using QvCore.Logics;
using QvMetaTable;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace LocalServer.People;

/// <summary>
/// The made-up players. Each follows from their place and the age of the world, so nothing of them is stored; they grow a little every day,
/// slowly enough that a real player who keeps at it passes them all.
/// </summary>
internal sealed class Crowd(MetaTableService tables)
{
    public const int Size = 2000;
    private const long FirstId = 1_000_000_000;
    private const int MaxSkillLevel = 9;
    private const int Stride = 617;
    private static readonly double[] Talents = [.. Enumerable.Range(0, Size).Select(place => Math.Pow(1 - ((double)place / Size), 2.2))];
    private readonly Person?[] _people = new Person?[Nicknames.Count];
    private (int Day, int Age) _madeFor;

    public static bool Has(long userId) => userId >= FirstId && userId < FirstId + Nicknames.Count;

    public static long IdOf(int place) => FirstId + place;

    /// <summary>People who came with a later language stand in no list, but talk and have a profile. They share the fortunes of a place somewhere.</summary>
    public static int PlaceOf(long userId) => NumberOf(userId) is var number && number < Size ? number : number * Stride % Size;

    /// <summary>Many beginners and few masters, who are half way when the world opens and nearly through after half a year.</summary>
    public static double ProgressOf(int place, int age) => Talents[PlaceOf(IdOf(place))] * (0.97 - (0.47 * Math.Exp(-age / 70.0)));

    public Person Get(long userId, int day, int age)
    {
        int place = NumberOf(userId);
        if (_madeFor != (day, age)) Array.Clear(_people);
        _madeFor = (day, age);
        return _people[place] ??= MakeUp(place, day, age);
    }

    private static int NumberOf(long userId) => (int)(userId - FirstId);

    private Person MakeUp(int place, int day, int age)
    {
        double progress = ProgressOf(place, age);
        List<HeroInventoryUnitWithCostume> heroes = [.. Collection(place, progress).Select((unit, index) => Raise(unit, place, index, progress))];
        List<int> fateLevels = Fates.ReachedLevels(tables, heroes);
        IReadOnlyDictionary<GlobalBuffType, float> buffs = Fates.BuffsOf(tables, fateLevels);
        foreach (HeroInventoryUnitWithCostume hero in heroes) hero.BattlePower = Logics.GetBattlePower(tables, hero, buffs);
        IReadOnlyList<HelperData> helpers = tables.HelperRepository.GetValues();
        return new Person
        {
            UserId = IdOf(place),
            Account = AccountOf(place, day, age, progress, heroes),
            Heroes = heroes,
            FateLevels = fateLevels,
            Helpers = [.. new SeededDice("helpers", place).Shuffled(helpers).Take(1 + (int)(progress * helpers.Count)).Select(helper => helper.Id)],
            Progress = progress,
        };
    }

    /// <summary>One hero of each colour first, as a troop needs them; those who will go far have had more luck with grades.</summary>
    private IEnumerable<UnitData> Collection(int place, double progress)
    {
        var dice = new SeededDice("collection", place);
        double luck = (ProgressOf(place, age: 0) * 6) - 1.5;
        List<UnitData> liked = [.. tables.UnitRepository.GetValues().Where(unit => unit.SpeciesType != SpeciesType.Player)
            .OrderByDescending(unit => ((int)unit.BirthGrade * luck * 0.25) + dice.Fraction())];
        return liked.DistinctBy(unit => unit.ColorType).Union(liked).Take(Roster.DeckSize + (int)(Math.Sqrt(progress) * (liked.Count - Roster.DeckSize)));
    }

    private HeroInventoryUnitWithCostume Raise(UnitData unit, int place, int index, double progress)
    {
        var dice = new SeededDice("hero", place, unit.Id);
        double care = progress * (index < Roster.DeckSize ? dice.Between(0.92, 1) : dice.Between(0.45, 0.9));
        int grade = (int)unit.BirthGrade, promotions = tables.HeroRepository.MaxPromoteCount(grade);
        HeroInventoryUnitWithCostume hero = HeroRules.Newborn(unit, (IdOf(place) * 100) + index, now: 0);
        hero.PromoteCount = (int)Math.Round(care * care * promotions);
        hero.Level = Math.Min(1 + (int)(care * tables.HeroRepository.MaxLevel(grade, HeroGrowType.LevelUp)), Logics.Growth.GetMaxLevel(tables, unit, hero.PromoteCount));
        hero.IsAwaken = unit.CanAwaken && hero.PromoteCount == promotions;
        if (hero.IsAwaken) hero.CostumeMetaId = unit.AwakenCostumeId;
        if (unit.BirthGrade >= BirthGrade.Star3) Array.Fill(hero.SkillLevels!, 1 + (int)(care * (MaxSkillLevel - 1)));
        Array.Fill(hero.EquipLevels!, (int)(care * (tables.EquipmentLvRepository.GetEquipmentIds(unit.EquipWeaponId).Length - 1)));
        return hero;
    }

    private Account AccountOf(int place, int day, int age, double progress, List<HeroInventoryUnitWithCostume> heroes)
    {
        var dice = new SeededDice("account", place);
        var habits = new SeededDice("visit", place, day);
        int level = 1 + (int)(Math.Pow(progress, 1.5) * (tables.UserLevelRepository.GetValues().Count - 1));

        // Neighbours change places on the road, and nobody boasts of more than they have done anywhere.
        var deeds = new MadeUpDeeds(tables, Math.Min(progress, ProgressOf(CampaignProgress.Swapped(place), age)));
        int face = heroes[dice.Below(Roster.DeckSize)].UnitMetaId;
        long lastSeen = Calendar.StartOfDay(day) - habits.Below(habits.Happens(0.85) ? 5 * Calendar.Hour : 3 * Calendar.Day);
        return new Account
        {
            Nickname = Nicknames.Of(place),
            State = User.STATE_OK,
            Level = level,
            ThumbnailId = tables.UserThumbnailRepository.GetValues()
                .FirstOrDefault(row => row.ThumbnailType == ThumbnailType.Hero && row.ThumbnailId == face)?.Id ?? 0,
            FrameId = Earned(tables.UserFrameRepository.GetValues())?.Id ?? 0,
            TitleId = Earned(tables.UserTitleRepository.GetValues())?.Id ?? 0,
            FlagId = Earned(tables.UserFlagRepository.GetValues())?.Id ?? 0,
            CreatedAt = Calendar.StartOfDay(day - age - 3 - (int)(ProgressOf(place, age: 0) * 120)),
            LastLoginAt = lastSeen - (20 * Calendar.Minute),
            LastLogoutAt = lastSeen,
        };

        // The later rows of these tables are the harder ones to get, and those one likes to show.
        T? Earned<T>(IReadOnlyList<T> rows) where T : ProfileItemData
        {
            List<T> earned = [.. rows.Where(row => deeds.HasEarned(row, level, heroes.Count))];
            return earned.ElementAtOrDefault((int)(Math.Sqrt(dice.Fraction()) * earned.Count));
        }
    }
}

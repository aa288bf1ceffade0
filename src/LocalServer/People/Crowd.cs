using LocalServer.Campaign;
using LocalServer.Guild.MadeUp;
using LocalServer.Heroes;
using LocalServer.League.Tiers;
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

    /// <summary>How much farther than to the guilds' door those come at most whom a guild takes along: by their ambition, and by luck.</summary>
    private const double StepsOfAmbition = 0.1;
    private const double StepsOfLuck = 0.12;

    private static readonly double[] Talents = [.. Enumerable.Range(0, Size).Select(place => Math.Pow(1 - ((double)place / Size), 2.2))];
    private readonly HashSet<int> _placesInGuilds = [.. MadeUpGuilds.PlacesOfMembers(tables)];
    private readonly double _progressToGuild = MadeUpDeeds.ProgressTo(tables, ContentsType.Guild);
    private readonly Person?[] _people = new Person?[Nicknames.Count];
    private (int Day, int Age) _madeFor;
    private (int Age, int[] Places) _ranked = (-1, []);

    public static bool Has(long userId) => userId >= FirstId && userId < FirstId + Nicknames.Count;

    public static long IdOf(int place) => FirstId + place;

    /// <summary>People who came with a later language stand in no list, but talk and have a profile. They share the fortunes of a place somewhere.</summary>
    public static int PlaceOf(long userId) => NumberOf(userId) is var number && number < Size ? number : number * Stride % Size;

    /// <summary>
    /// How far they would come alone, which decides what they win anywhere. There are many beginners and few masters, who are half way when the
    /// world opens and nearly through after half a year.
    /// </summary>
    public static double AmbitionOf(int place, int age) => Talents[PlaceOf(IdOf(place))] * GrowthAt(age);

    /// <summary>How far they have come. Guilds take their members along, so nobody sits in one who could not have joined it.</summary>
    public double ProgressOf(int place, int age) => Accompanied(place, age, AmbitionOf(place, age));

    /// <summary>How far they have come in the campaign, where neighbours have changed places.</summary>
    public double RoadOf(int place, int age) => Accompanied(place, age, AmbitionOf(CampaignProgress.Swapped(place), age));

    /// <summary>All places by how far they have come: roughly, the strongest first.</summary>
    public IReadOnlyList<int> RankedAt(int age)
    {
        if (_ranked.Age != age) _ranked = (age, [.. Enumerable.Range(0, Size).OrderByDescending(place => ProgressOf(place, age))]);
        return _ranked.Places;
    }

    public Person Get(long userId, int day, int age)
    {
        int place = NumberOf(userId);
        if (_madeFor != (day, age)) Array.Clear(_people);
        _madeFor = (day, age);
        return _people[place] ??= MakeUp(place, day, age);
    }

    private static int NumberOf(long userId) => (int)(userId - FirstId);

    private static double GrowthAt(int age) => 0.97 - (0.47 * Math.Exp(-age / 35.0));

    private double Accompanied(int place, int age, double ambition)
    {
        if (!_placesInGuilds.Contains(place)) return ambition;
        double luck = Math.Pow(new SeededDice("company", place).Fraction(), 2);
        return Math.Max(ambition, _progressToGuild + (StepsOfAmbition * ambition) + (StepsOfLuck * luck * GrowthAt(age)));
    }

    private Person MakeUp(int place, int day, int age)
    {
        double progress = ProgressOf(place, age), road = RoadOf(place, age), ambition = AmbitionOf(place, age);

        // Whom a guild has taken along has trained one troop for it, and no other hero.
        List<HeroInventoryUnitWithCostume> heroes =
            [.. Collection(place, progress).Select((unit, index) => Raise(unit, place, index, index < Roster.DeckSize ? progress : ambition))];
        List<int> fateLevels = Fates.ReachedLevels(tables, heroes);
        IReadOnlyDictionary<GlobalBuffType, float> buffs = Fates.BuffsOf(tables, fateLevels);
        foreach (HeroInventoryUnitWithCostume hero in heroes) hero.BattlePower = Logics.GetBattlePower(tables, hero, buffs);
        IReadOnlyList<HelperData> helpers = tables.HelperRepository.GetValues();
        return new Person
        {
            UserId = IdOf(place),
            Account = AccountOf(place, day, age, progress, road, heroes),
            Heroes = heroes,
            FateLevels = fateLevels,
            Helpers = [.. new SeededDice("helpers", place).Shuffled(helpers).Take(1 + (int)(progress * helpers.Count)).Select(helper => helper.Id)],
            Progress = progress,
            Road = road,
        };
    }

    /// <summary>One hero of each colour first, as a troop needs them; those who will go far have had more luck with grades.</summary>
    private IEnumerable<UnitData> Collection(int place, double progress)
    {
        var dice = new SeededDice("collection", place);
        double luck = (AmbitionOf(place, age: 0) * 6) - 1.5;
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

    private Account AccountOf(int place, int day, int age, double progress, double road, List<HeroInventoryUnitWithCostume> heroes)
    {
        var dice = new SeededDice("account", place);
        var habits = new SeededDice("visit", place, day);
        double rise = Math.Pow(progress, 1.5) * (tables.UserLevelRepository.GetValues().Count - 1);
        int level = 1 + (int)rise;

        // Neighbours change places on the road, and nobody boasts of more than they have done anywhere.
        var deeds = new MadeUpDeeds(tables, Math.Min(progress, road))
        {
            IsInGuild = _placesInGuilds.Contains(place),
            WinsInLeague = Careers.MadeUpWins(PlaceOf(IdOf(place)), age),
        };
        int face = heroes[dice.Below(Roster.DeckSize)].UnitMetaId;
        long lastSeen = Calendar.StartOfDay(day) - habits.Below(habits.Happens(0.85) ? 5 * Calendar.Hour : 3 * Calendar.Day);
        return new Account
        {
            Nickname = Nicknames.Of(place),
            State = User.STATE_OK,
            Level = level,
            Exp = (long)(rise % 1 * tables.UserLevelRepository.GetExpToNext(level)),
            ThumbnailId = tables.UserThumbnailRepository.GetValues()
                .FirstOrDefault(row => row.ThumbnailType == ThumbnailType.Hero && row.ThumbnailId == face)?.Id ?? 0,
            FrameId = Earned(tables.UserFrameRepository.GetValues())?.Id ?? 0,
            TitleId = Earned(tables.UserTitleRepository.GetValues())?.Id ?? 0,
            FlagId = Earned(tables.UserFlagRepository.GetValues())?.Id ?? 0,
            CreatedAt = Calendar.StartOfDay(day - age - 3 - (int)(AmbitionOf(place, age: 0) * 120)),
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

using QvApiModels.Hero;
using QvMetaTable.Defines;

namespace Game.Data;

/// <summary>The player's heroes and their costumes.</summary>
public sealed partial class HeroDataManager : FeatureData
{
    private readonly Dictionary<int, HeroInventoryCostume> _costumes = [];
    private List<HeroInventoryUnitWithCostume> _heroes = [];

    /// <summary>Before the first list of heroes, when the tables are there and the player is known.</summary>
    public void OnInitialize()
    {
        _newHeroes.Load($"NewHeroLabel_{Managers.User.UserId}");
        LoadNewBadgeHeroCostume();
    }

    public void SetResponse(ListWithCostumeResponse response)
    {
        _heroes = response.Heroes ?? [];
        foreach (var hero in _heroes)
        {
            // A hero whom these tables do not know yet is listed, but has no values.
            if (GetUnitData(hero.UnitMetaId) is not { } unit) continue;
            hero.Level = Math.Min(hero.Level, GetHeroPromoteMaxLevel((int)unit.BirthGrade, hero.PromoteCount));
            SetStat(hero);
        }

        AddCostumeData(response.Costumes);
    }

    /// <summary>A hero whom the player got. One who is there already stays as he is.</summary>
    public void AddHeroData(long slotId, int unitMetaId, long costumeSlotId, int costumeMetaId, bool isNew)
    {
        if (ContainsUnitMetaId(unitMetaId)) return;
        var hero = new HeroInventoryUnitWithCostume
        {
            Id = slotId,
            UnitMetaId = unitMetaId,
            Level = 1,
            SkillLevels = GetNewSkillLevels((int)(GetUnitData(unitMetaId)?.BirthGrade ?? BirthGrade.None)),
            EquipLevels = [0, 0, 0],
            PassiveSkillIds = [0, 0, 0],
            PassiveSkillLockedFlags = [false, false, false],
            CostumeId = costumeSlotId,
            CostumeMetaId = costumeMetaId,
        };
        _heroes.Add(hero);

        // A costume may have come before its hero.
        foreach (var costume in _costumes.Values)
            if (Tables.UnitCostumeRepository.Get(costume.CostumeMetaId)?.UnitId == unitMetaId) costume.HeroSlotId = slotId;
        SetStat(hero);
        SetPower(unitMetaId);
        MarkNewHero(unitMetaId, isNew);
        Managers.Packageshop.NeedReceiveTimeDealPackageOnNewHero(unitMetaId);
        Managers.Badge.SetData(BadgeDataManager.Category.Hero);
        Managers.Badge.SetData(BadgeDataManager.Category.UserInfo);
        Managers.Badge.SetData(BadgeDataManager.Category.FleaMarket);
        Managers.Badge.SetData(BadgeDataManager.Category.Fate);
    }

    public void AddCostumeData(List<HeroInventoryCostume>? costumes)
    {
        foreach (var costume in costumes ?? []) AddCostumeData(costume.Id, costume.CostumeMetaId, costume.HeroSlotId, false);
    }

    /// <summary>A costume that the player has. The usual clothes are put on at once, unless the hero wears something already.</summary>
    public void AddCostumeData(long slotId, int metaId, long heroSlotId, bool isNew)
    {
        if (!_costumes.TryAdd(metaId, new HeroInventoryCostume { Id = slotId, CostumeMetaId = metaId, HeroSlotId = heroSlotId })) return;
        if (Tables.UnitCostumeRepository.Get(metaId) is not { } row) return;
        if (row.CostumeType == CostumeType.Normal && GetHeroInventoryUnit(heroSlotId) is { CostumeMetaId: 0 } hero) (hero.CostumeId, hero.CostumeMetaId) = (slotId, metaId);
        if (!isNew || row.CostumeType is CostumeType.Normal or CostumeType.Awaken) return;
        AddNewBadgeHeroCostume(metaId);
        SaveNewBadgeHeroCostume();
        Managers.Badge.SetData(BadgeDataManager.Category.UserInfo);
    }

    /// <summary>Asks the server for a hero who has changed.</summary>
    /// <param name="done">Gets the hero as he was known before, or null.</param>
    public void OnReqGetAsync(long slotId, Action<HeroInventoryUnitWithCostume?>? done) => Network.Hero.GetAsync(slotId, answer =>
    {
        var known = GetHeroInventoryUnit(slotId);
        if (known != null && answer.Hero is { } hero)
        {
            _heroes.Remove(known);
            _heroes.Add(hero);
            SetStat(hero);
            SetPower(hero.UnitMetaId);
        }

        done?.Invoke(known);
    });
}

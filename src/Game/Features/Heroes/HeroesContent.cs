using Game.Data;
using Game.Features.Helpers;
using Game.Services.Texts;
using Game.Ui;
using Game.Ui.Pages;
using Game.Ui.Popups;
using Game.Ui.Rows.Helpers;
using QvApiModels.Hero;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace Game.Features.Heroes;

/// <summary>All heroes and helpers whom the player can meet, and how far the player's own have come.</summary>
public sealed partial class HeroesContent : ContentBase
{
    private const int Classes = 4;

    private HeroDetailContent _heroDetail = null!;
    private HelperDetailContent _helperDetail = null!;
    private int _tutorialFirstSlotUnitId;

    /// <summary>In the order in which they are shown. Each sorting makes a new list, and a hero's page keeps the one with which it was opened.</summary>
    public List<HeroData> HeroDatas { get; private set; } = [];

    public List<HelperData> HelperDatas { get; private set; } = [];

    /// <summary>How many of them are the player's.</summary>
    public int HeroCount { get; private set; }

    public int HelperCount { get; private set; }

    public override Task OnStartContentAsync()
    {
        SetHeroData();
        SetHelperData();
        return PageManager.OpenPageAsync(PageId.Heroes, page => ((HeroesPage)page).OnInitialize(this));
    }

    /// <summary>Draws and the bag are a tap away from here: whoever has joined on the way gets their place in the lists, and helpers carry what there is now.</summary>
    /// <returns>Whether somebody has.</returns>
    public bool TakeInNewcomers()
    {
        bool isNewHero = HeroCount != HeroDatas.Count(static hero => IsOwned(hero.ListItemData.UnitData!));
        bool isNewHelper = HelperCount != DataManager.Helper.Helpers.Count;
        if (isNewHero) SetHeroData();
        SetHelperData();
        return isNewHero || isNewHelper;

        static bool IsOwned(UnitData unit) => DataManager.Hero.GetHeroInventoryUnitMetaId(unit.Id) != null;
    }

    public void SetHeroData()
    {
        HeroDatas = [.. MetaTableManager.UnitRepository.GetUnitDatas().Where(static unit => unit.SpeciesType != SpeciesType.Player).Select(Make)];
        HeroCount = HeroDatas.Count(static hero => hero.ListItemData.IsAcquiredHero);

        static HeroData Make(UnitData unit, int index) => DataManager.Hero.GetHeroInventoryUnitMetaId(unit.Id) is { } owned
            ? new HeroData(owned, true, true, index)
            : new HeroData(Stranger(unit), false, false, index);
    }

    public void SetHelperData()
    {
        var helpers = DataManager.Helper;
        HelperCount = helpers.Helpers.Count;
        HelperDatas =
        [
            .. MetaTableManager.HelperRepository.GetValues().Select((row, i) => new HelperData(helpers.GetHelper(row.Id) is { } owned
                ? new HelperListItem.HelperListItemData(i, owned, true, true)
                : new HelperListItem.HelperListItemData(i, row, true, false))),
        ];
    }

    public void ClearNewHero() => HeroDatas.ForEach(static hero => hero.ListItemData.IsNew = false);

    public void ClearNewHelper() => HelperDatas.ForEach(static helper => helper.ListItemData.IsNew = false);

    /// <summary>Opens a hero's page, from which one can go on to the others.</summary>
    public async Task ShowHeroDetail(int index)
    {
        _heroDetail.CurIndex = index;
        _heroDetail.SetHeroListItemData(HeroDatas);
        await _heroDetail.OnStartContentAsync();
    }

    /// <summary>The same for a helper.</summary>
    public void ShowHelperDetail(int index)
    {
        _helperDetail.CurIndex = index;
        _helperDetail.SetHelperListItemData(HelperDatas.ConvertAll(static helper => helper.ListItemData));
        _helperDetail.OnStartContent();
    }

    public void OnGuide() => PopupManager.OpenGuidePopup(new GuidePopup.GuideData(LocalText.GetString("Hero_Help_Desc_Title_Main"), Texts("Title"), Texts("Body")));

    protected override void OnCreated()
    {
        _heroDetail = GameObject.GetOrAdd<HeroDetailContent>();
        _helperDetail = GameObject.GetOrAdd<HelperDetailContent>();
        _helperDetail.OnInitialize();
        _tutorialFirstSlotUnitId = MetaTableManager.ConstantRepository.GetInt(ConstantKeys.Tutorial_First_Slot_Unit_Id);
    }

    /// <summary>Somebody whom the player has not met, as they would come.</summary>
    private static HeroInventoryUnitWithCostume Stranger(UnitData unit) => new()
    {
        UnitMetaId = unit.Id,
        Level = 1,
        SkillLevels = HeroDataManager.GetNewSkillLevels((int)unit.BirthGrade),
        EquipLevels = [0, 0, 0],
        PassiveSkillIds = [0, 0, 0],
        PassiveSkillLockedFlags = [false, false, false],
        CostumeMetaId = unit.NormalCostumeId,
    };

    private static string[] Texts(string part) => [.. Enumerable.Range(1, Classes).Select(number => LocalText.GetString($"Hero_Help_Desc_{part}_0{number}"))];
}

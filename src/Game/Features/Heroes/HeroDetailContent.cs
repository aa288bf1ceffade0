using Game.Data;
using Game.Ui;
using Game.Ui.Pages;
using Game.Ui.Rows.Heroes;
using QvApiModels.Hero;
using QvEngine.Drawing;
using QvMetaTable.Custom;
using QvMetaTable.Defines;
using QvMetaTable.Tables;
using HeroData = Game.Features.Heroes.HeroesContent.HeroData;

namespace Game.Features.Heroes;

/// <summary>
/// One hero, with everything that can be made of them. The list opens it on the whole list, through which one pages; other features on a
/// single hero. What grows is asked of the server, and its answer is what changes the hero.
/// </summary>
public sealed partial class HeroDetailContent : ContentBase
{
    private HeroDetailPage? _view;
    private List<HeroData>? _heroDatas;
    private HeroData? _heroData;
    private Action? _done;

    /// <summary>The hero's place in the list.</summary>
    public int CurIndex { get; set; }

    /// <summary>Where the player came from.</summary>
    public PageId BeforePageId { get; private set; } = PageId.Heroes;

    public bool IsList => BeforePageId == PageId.Heroes;

    public int HeroDataCount => _heroDatas?.Count ?? 0;

    public HeroData? CurHeroData => !IsList ? _heroData : _heroDatas is [var first, ..] ? _heroDatas.ElementAtOrDefault(CurIndex) ?? first : null;

    public HeroListItemLarge.HeroListItemLargeData Row => CurHeroData!.ListItemData;

    public UnitData Unit => Row.UnitData!;

    public UnitCustomData Skills => MetaTableManager.UnitCustomRepository.Get(Unit.Id);

    public int HeroLevel => Row.Lv;

    public bool IsAcquiredHero => Row.IsAcquiredHero;

    private HeroInventoryUnitWithCostume? Owned => DataManager.Hero.GetHeroInventoryUnit(Row.Id);

    /// <summary>All heroes of the list. <see cref="CurIndex"/> says who comes first.</summary>
    public void SetHeroListItemData(List<HeroData> datas) => (BeforePageId, _heroDatas) = (PageId.Heroes, datas);

    /// <summary>A single hero of the player.</summary>
    /// <param name="done">Runs when the player leaves.</param>
    public void SetHeroData(PageId pageId, int metaId, Action? done)
    {
        (BeforePageId, _heroData) = (pageId, null);
        if (HeroDataManager.GetUnitData(metaId) is not { SpeciesType: not SpeciesType.Player }) return;
        _done = done;
        if (DataManager.Hero.GetHeroInventoryUnitMetaId(metaId) is { } hero) _heroData = new HeroData(hero, true, false, 0);
    }

    public override async Task OnStartContentAsync()
    {
        if (CurHeroData == null) return;
        ShowAnother(CurIndex);
        await PageManager.OpenPageAsync(PageId.HeroDetail, page =>
        {
            _view = (HeroDetailPage)page;
            _view.OnInitialize(this);
        });
    }

    public override void OnEndContent()
    {
        var done = _done;
        _done = null;
        done?.Invoke();
    }

    /// <summary>Takes the hero as they are now. Whom the player had not met may have joined meanwhile.</summary>
    public void UpdateHero()
    {
        if (!IsAcquiredHero && DataManager.Hero.GetHeroInventoryUnitMetaId(Unit.Id) is { } hero) CurHeroData!.Update(hero);
        SelectLevel = HeroLevel + 1;
        SetSkillData();
    }

    public void UpdateLeftMove() => ShowAnother(Math.Max(CurIndex - 1, 0));

    public void UpdateRightMove() => ShowAnother(Math.Min(CurIndex + 1, HeroDataCount - 1));

    public void OnStatTooltip(StatType statType) => TooltipManager.ShowNameHeroStatTooltip(statType);

    /// <summary>What heroes of this class are good at.</summary>
    public void OnUnitClassTooltip(System.Numerics.Vector2 position)
    {
        int number = Unit.ClassType switch
        {
            ClassType.Attacker => 1,
            ClassType.Defender => 2,
            ClassType.Supporter => 3,
            ClassType.Puzzler => 4,
            _ => 0,
        };
        if (number == 0) return;
        const float Width = 400;
        TooltipManager.ShowNameTitleBodyTooltip(Text("Title"), "", Text("Body"), Ui.Tooltips.TooltipPivotType.Up, TextAlign.Center, Width);
        TooltipManager.SetPosition(position);

        string Text(string part) => Services.Texts.LocalText.GetString($"Hero_Help_Desc_{part}_0{number}");
    }

    protected override void OnCreated()
    {
        _heroEquipReinforce = GameObject.GetOrAdd<HeroEquipReinforceContent>();
        _heroEquipInfo = GameObject.GetOrAdd<HeroEquipInfoContent>();
        _heroEquipPassive = GameObject.GetOrAdd<HeroEquipPassiveContent>();
        _heroSkillInfo = GameObject.GetOrAdd<HeroSkillInfoContent>();
        ReleaseLevel = MetaTableManager.ConstantRepository.GetInt(ConstantKeys.EquipmentReleaseLevel);
    }

    private void ShowAnother(int index)
    {
        CurIndex = index;
        UpdateHero();
    }
}

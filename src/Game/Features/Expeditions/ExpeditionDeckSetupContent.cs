using Game.Ui;
using Game.Ui.Pages;
using QvCore.Logics;
using QvMetaTable.Defines;
using QvMetaTable.Tables;
using HelperCell = Game.Ui.Rows.Expeditions.ExpeditionDeckHelperListItem.ExpeditionDeckHelperListItemData;
using HeroCell = Game.Ui.Rows.Expeditions.ExpeditionDeckHeroListItem.ExpeditionDeckHeroListItemData;

namespace Game.Features.Expeditions;

/// <summary>Who flies along: as many as the errand asks for, and better those that it likes.</summary>
public sealed partial class ExpeditionDeckSetupContent : ContentBase
{
    /// <summary>Each condition of the errand once.</summary>
    private readonly List<BonusConditionType> _checkBonusCdn = [];

    private readonly List<int> _selectHeroIds = [];
    private readonly List<int> _selectHelperIds = [];
    private ExpeditionDeckSetupPage? _view;
    private Action? _enterDone;
    private int _slotId;
    private bool _isSending;

    /// <summary>All who can go at all, in the order in which they are shown.</summary>
    public List<HeroCell> HeroDatas { get; private set; } = [];

    public List<HelperCell> HelperDatas { get; private set; } = [];

    public List<ExpeditionBonusConditionData> BonusCdnDatas { get; } = [];

    public ExpeditionData ExpeditionData { get; private set; } = null!;

    public int SelectHeroCount => _selectHeroIds.Count;

    public int SelectHelperCount => _selectHelperIds.Count;

    public bool IsMaxSelectHeroItemCount => _selectHeroIds.Count >= ExpeditionData.RequiredHeroAmount;

    public bool IsMaxSelectHelperItemCount => _selectHelperIds.Count >= ExpeditionData.RequiredHelperAmount;

    /// <param name="done">When the party is on its way and the harbour is seen again.</param>
    public void SetData(int slotId, ExpeditionData errand, Action? done)
    {
        (_slotId, ExpeditionData, _enterDone, _isSending) = (slotId, errand, done, false);
        _selectHeroIds.Clear();
        _selectHelperIds.Clear();
        SetBonusConditions();
        SetHeroes();
        SetHelpers();
        ResetAutoSelect();
    }

    public override void OnStartContent() => PageManager.OpenPage(PageId.ExpeditionDeckSetup, page =>
    {
        _view = (ExpeditionDeckSetupPage)page;
        _view.OnInitialize(this);
    });

    public static bool IsBonusConditionHeroCheck(BonusConditionType condition, int unitMetaId) =>
        DataManager.Hero.GetHeroInventoryUnitMetaId(unitMetaId) is { } hero && MetaTableManager.UnitRepository.Get(unitMetaId) is { } unit
        && Logics.Expedition.IsMetByHero(condition, unit, hero.IsAwaken);

    public static bool IsBonusConditionHelperCheck(BonusConditionType condition, int helperId) =>
        MetaTableManager.HelperRepository.Get(helperId) is { } helper && Logics.Expedition.IsMetByGrade(condition, helper.BirthGrade);

    /// <summary>Whether anybody of the party meets the condition at that place.</summary>
    public bool IsBonusConditionCheck(int index)
    {
        if (index >= BonusCdnDatas.Count) return false;
        var condition = BonusCdnDatas[index].BonusConditionType;
        return _selectHeroIds.Exists(id => IsBonusConditionHeroCheck(condition, id)) || _selectHelperIds.Exists(id => IsBonusConditionHelperCheck(condition, id));
    }

    /// <summary>Takes somebody along or leaves them at home. Nobody gets into a full basket.</summary>
    /// <returns>Whether they come along now.</returns>
    public bool UpdateSelectHeroItem(int unitMetaId) => Toggle(_selectHeroIds, unitMetaId, IsMaxSelectHeroItemCount);

    /// <inheritdoc cref="UpdateSelectHeroItem"/>
    public bool UpdateSelectHelperItem(int helperId) => Toggle(_selectHelperIds, helperId, IsMaxSelectHelperItemCount);

    public async Task OnReqEnter()
    {
        if (_isSending) return;
        _isSending = true;
        await NetworkHandler.Expedition.StartAsync(_slotId, [.. _selectHeroIds], [.. _selectHelperIds], answer =>
        {
            if (IsGone) return;
            DataManager.Expedition.SetListResponse(answer.ExpeditionSlots, answer.CurrentTime);
            if (_view != null && _view.IsOpened) _view.Close();
            _enterDone?.Invoke();
        });
        _isSending = false;
    }

    private static bool Toggle(List<int> chosen, int id, bool isFull)
    {
        if (chosen.Remove(id)) return false;
        if (isFull) ToastManager.ShowSystemMsgStringId("Common_DeckSet_TeamMaximum");
        else chosen.Add(id);
        return !isFull;
    }

    private void SetBonusConditions()
    {
        BonusCdnDatas.Clear();
        _checkBonusCdn.Clear();
        var ids = DataManager.Expedition.Slots?.Find(slot => slot.SlotId == _slotId)?.ExpeditionBonusConditionMetaIds ?? [];
        BonusCdnDatas.AddRange(ids.Order().Select(MetaTableManager.ExpeditionBonusConditionRepository.Get).OfType<ExpeditionBonusConditionData>());
        _checkBonusCdn.AddRange(BonusCdnDatas.Select(static row => row.BonusConditionType).Distinct());
    }

    private void SetHeroes()
    {
        HeroDatas.Clear();
        foreach (var hero in DataManager.Hero.GetHeroInventoryUnits())
            if (MetaTableManager.UnitRepository.Get(hero.UnitMetaId) is { SpeciesType: not SpeciesType.Player })
                HeroDatas.Add(new HeroCell(hero, DataManager.Hero.GetUnitPower(hero.UnitMetaId), false, HeroDatas.Count));
    }

    private void SetHelpers()
    {
        HelperDatas.Clear();
        foreach (int id in DataManager.Helper.Helpers.Keys)
            if (MetaTableManager.HelperRepository.Get(id) is { } helper)
                HelperDatas.Add(new HelperCell(helper, DataManager.Expedition.Helpers.Contains(id), HelperDatas.Count));
    }
}

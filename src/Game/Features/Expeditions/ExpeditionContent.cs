using Game.Data;
using Game.Lobby;
using Game.Services.Texts;
using Game.Ui;
using Game.Ui.Pages;
using Game.Ui.Popups;
using Game.Ui.Rows.Expeditions;
using Game.Ui.Rows.Rewards;
using QvApiModels.Expedition;
using QvApiModels.Expedition.Enums;
using QvMetaTable.Defines;
using QvMetaTable.Tables;
using Slot = Game.Ui.Rows.Expeditions.ExpeditionListItem.ExpeditionListItemData;

namespace Game.Features.Expeditions;

/// <summary>The balloon harbour: who is asked for, who is under way, and who is back.</summary>
public sealed partial class ExpeditionContent : ContentBase
{
    private ExpeditionPage? _view;

    /// <summary>A place is being changed, and its end not yet shown.</summary>
    private bool _isRequest;

    /// <summary>In the order of the server's places.</summary>
    public List<Slot> ListItemDatas { get; } = [];

    public static int ExpeditionCurrencyId => MetaTableManager.ConstantRepository.GetInt(ConstantKeys.Expedition_Currency);

    /// <summary>Fetches the errands first, which is the usual way in.</summary>
    public override async Task OnStartContentAsync()
    {
        if (await NetworkHandler.Expedition.ListAsync() is not { } answer || IsGone) return;
        DataManager.Expedition.SetListResponse(answer.ExpeditionSlots, answer.CurrentTime);
        OnStartContent();
    }

    /// <summary>Opens with what is known.</summary>
    public override void OnStartContent()
    {
        SetData();
        PageManager.OpenPage(PageId.Expedition, page =>
        {
            _view = (ExpeditionPage)page;
            End();
            _view.OnInitialize(this);
        });
    }

    public void SetData()
    {
        ListItemDatas.Clear();
        var slots = DataManager.Expedition.Slots ?? [];
        for (int i = 0; i < slots.Count; i++)
            if (slots[i] is { } slot && MetaTableManager.ExpeditionRepository.Get(slot.ExpeditionMetaId) is { } errand)
                ListItemDatas.Add(DataOf(slot, errand, i));
    }

    public void UpdateData(List<ExpeditionSlot>? slots, long currentTime)
    {
        DataManager.Expedition.SetListResponse(slots, currentTime);
        SetData();
        if (_view != null && _view.IsOpened) _view.UpdateView();
    }

    /// <summary>What an errand may bring. Without rows there is nothing to show.</summary>
    internal static List<ExpeditionRewardListItem.ItemData> CellsOf(IReadOnlyList<ExpeditionRewardData> finds, ExpeditionRewardListItem.ViewType view)
    {
        float total = finds.Where(static find => find.Type != ExpeditionPickType.Fix).Sum(static find => (float)find.RewardRate);
        return [.. finds.Select((find, i) => new ExpeditionRewardListItem.ItemData(find, total, view) { Index = i })];
    }

    public static void OnRewardInfoPopup(int rewardId) => OfScene<ExpeditionRewardConfirmContent>().SetData(rewardId);

    public static void OnRadarHeroPage() => LobbyScene.Run(static lobby => lobby.OnSelectHeroes());

    public static void OnRadarInventoryPage() => LobbyScene.Run(static lobby => lobby.OnSelectInventory());

    public static void OnGuide() => PopupManager.OpenGuidePopup(new GuidePopup.GuideData(
        LocalText.GetString("Expedition_Help_Desc_Title_Main"),
        [.. Enumerable.Range(1, 5).Select(static i => LocalText.GetString($"Expedition_Help_Desc_Title_0{i}"))],
        [.. Enumerable.Range(1, 5).Select(static i => LocalText.GetString($"Expedition_Help_Desc_Body_0{i}"))]));

    /// <summary>Chooses who goes. The helpers are fetched first: one may have come meanwhile.</summary>
    public void OnReqDeckSetup(Slot slot)
    {
        if (_isRequest || slot is not { State: ExpeditionState.Ready or ExpeditionState.None, MetaData: { } errand }) return;
        NetworkHandler.Helper.GetAllHelperAsync(helpers =>
        {
            if (IsGone) return;
            DataManager.Helper.SetAllHelperResponse(helpers);
            var party = OfScene<ExpeditionDeckSetupContent>();
            party.SetData(slot.SlotId, errand, () => OnStart(slot.SlotId));
            party.OnStartContent();
        });
    }

    /// <summary>The party is on board.</summary>
    private void OnStart(int slotId)
    {
        SetData();
        if (_view == null || !_view.IsOpened) return;
        _view.UpdateView();
        if (DataManager.Expedition.Slots?.Find(slot => slot.SlotId == slotId) is { } slot) _ = _view.ShowExpeditionFx(true, slot.ExpeditionMetaId, slot.HeroMetaIds ?? []);
    }

    private static Slot DataOf(ExpeditionSlot slot, ExpeditionData errand, int index)
    {
        long end = slot.State switch
        {
            ExpeditionState.Reset => slot.ResetExpireTime,
            ExpeditionState.Expedition => slot.ExpeditionExpireTime,
            _ => 0,
        };
        bool isWaiting = slot.State is ExpeditionState.Reset or ExpeditionState.Expedition;
        bool hasFinds = MetaTableManager.ExpeditionRewardRepository.GetSameRewardOnlyOne(errand.ExpeditionRewardId) != null;
        return new Slot
        {
            Index = index,
            SlotId = slot.SlotId,
            MetaData = errand,
            State = slot.State,
            Time = end,
            IsComplete = isWaiting && ExpeditionDataManager.IsCompletion(end),
            ListItemDatas = hasFinds ? CellsOf(MetaTableManager.ExpeditionRewardRepository.GetMainReward(errand.ExpeditionRewardId), ExpeditionRewardListItem.ViewType.Page) : [],
            PortraitListItemData = new HelperPortraitListItem.HelperPortraitListItemData(
                index, errand.ExpeditionClientHelper > 0 ? MetaTableManager.HelperRepository.Get(errand.ExpeditionClientHelper) : null),
        };
    }
}

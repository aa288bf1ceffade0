using Game.Data;
using Game.Lobby;
using Game.Requests;
using Game.Services.Texts;
using Game.Ui;
using Game.Ui.Pages;
using Game.Ui.Popups;
using QvApiModels.Common;
using QvApiModels.Tavern;
using QvApiModels.Tavern.Enums;
using QvMetaTable.Tables;
using TavernType = Game.Features.Tavern.TavernPack.TavernType;
using ContentsType = QvApiModels.ContentsUnlock.ContentsType;

namespace Game.Features.Tavern;

/// <summary>Calls somebody: asks, pays, shows who comes, and tells of all of them at the end.</summary>
public sealed partial class TavernSwipeContent : ContentBase
{
    private const float CoverSeconds = 0.12f;
    private const float UncoverSeconds = 0.24f;

    private TavernSwipePage? _view;
    private TavernPluralResultPopup? _result;

    /// <summary>A call is under way. One at a time: a double tap calls once.</summary>
    public bool IsBusy { get; private set; }

    public int CurrentSwipePageIndex { get; private set; }

    /// <summary>For whom the player calls among the helpers.</summary>
    public HelperData? SelectedHelper { get; private set; }

    /// <summary>Among which one leafs.</summary>
    public IReadOnlyList<TavernPack> Packs { get; private set; } = [];

    private TavernPack? Current => Packs.ElementAtOrDefault(CurrentSwipePageIndex);

    public void Open(IReadOnlyList<TavernPack> packs, int index)
    {
        (Packs, CurrentSwipePageIndex) = (packs, index);
        PageManager.OpenPage(PageId.TavernSwipe, page =>
        {
            _view = (TavernSwipePage)page;
            _view.OnInitialize(this);
        });
    }

    /// <summary>The player leafs on. A guest who was seen is no news any more.</summary>
    public void SetSubPage(int index)
    {
        CurrentSwipePageIndex = index;
        if (Current is { Type: TavernType.Pickup } guest) DataManager.Tavern.ShowPickup(guest.Draw.Id, guest.StartDate, guest.EndDate);
    }

    /// <summary>
    /// Somebody came or left while the player looked: back to the tavern, which knows who is there. A result stays until it is read. Otherwise only the
    /// prices may be new.
    /// </summary>
    public void OnPacksChanged(IReadOnlyList<TavernPack> packs)
    {
        if (_view == null || !_view.IsOpened) return;
        if (Current?.Type == TavernType.Legend || packs.Select(WhoAndWhen).SequenceEqual(Packs.Select(WhoAndWhen))) RefreshView();
        else _view.Close();

        static (int Id, bool IsOpen, long Changes) WhoAndWhen(TavernPack pack) => (pack.Draw.Id, pack.Unlock, pack.ChangesAt);
    }

    public void SetSelectedHelperData(HelperData? helper)
    {
        SelectedHelper = helper;
        RefreshView();
    }

    /// <summary>Nobody is called before helpers may come, and whom the player cannot name cannot be called.</summary>
    public void OpenSelectHelper() => DataManager.ContentUnlock.OpenContent(
        ContentsType.TavernHelper, () => PopupManager.OpenPopup(PopupId.TavernSelectHelper, popup => ((TavernSelectHelperPopup)popup).OnInitialize(this)));

    /// <summary>What the odds are, by the tables from which the server draws.</summary>
    public void OpenRate()
    {
        if (Current is not { } pack) return;
        if (pack.Draw is LegendGachaTypeData legend)
            PopupManager.OpenPopup(PopupId.TavernLegendRateNotice, popup => ((TavernPrizeRateNoticePopup)popup).SetLegend(legend));
        else if (pack.Type != TavernType.Helper)
            PopupManager.OpenPopup(
                pack.Type == TavernType.Pickup ? PopupId.TavernPickupRateNotice : PopupId.TavernHeroRateNotice,
                popup => ((TavernHeroRateNoticePopup)popup).SetData(pack));
        else if (SelectedHelper is { } helper)
            PopupManager.OpenPopup(PopupId.TavernHelperRateNotice, popup => ((TavernPrizeRateNoticePopup)popup).SetHelper(pack.Draw.GachaGroupId, helper));
    }

    /// <summary>Calls one or ten of the call that is shown.</summary>
    public Task Call(bool isTen) => Current is { } pack ? Call(pack, isTen) : Task.CompletedTask;

    /// <summary>Calls one or ten again of those whose result the player reads, whatever the page behind it shows by now.</summary>
    /// <param name="isMeant">Otherwise the finger may only have tapped on, and the player is asked.</param>
    internal async Task Call(TavernPack pack, bool isTen, bool isMeant = true)
    {
        if (IsBusy || !pack.Unlock || (pack.Type == TavernType.Helper && SelectedHelper == null)) return;
        if (WhyOver(pack) is { } reason)
        {
            CloseResult();
            if (_view != null && _view.IsOpened) _view.Close();
            PopupManager.OpenMessagePopup(LocalText.GetString(reason));
            return;
        }

        IsBusy = true;
        try
        {
            var price = DrawPrice.Of(pack.Draw, isTen, pack.IsSale);
            if (!price.IsEnough) TellWhatIsMissing(price);
            else if (await Confirm(pack, price, isTen, isMeant)) await Draw(pack, price.Way, isTen);
        }
        finally
        {
            IsBusy = false;
            RefreshView();
        }
    }

    /// <summary>The text that says why nobody can be called any more; null as long as somebody can.</summary>
    private static string? WhyOver(TavernPack pack) => pack.Type switch
    {
        TavernType.Legend when !DataManager.Tavern.IsLegendGachaScheduleInTime(pack.Draw.Id) => "Advent_No_Entry_Msg",
        TavernType.Pickup when !UIUtils.IsValidRestTime(pack.ChangesAt) => "ECT_GACHA_AFTER_END_DATE",
        _ => null,
    };

    /// <summary>Diamonds have to be bought, other money has to be won.</summary>
    private void TellWhatIsMissing(DrawPrice price)
    {
        if (!price.IsDia) ToastManager.ShowSystemMsgStringId("Sys_Msg_Require_Currency");
        else
            PopupManager.OpenMessagePopup_YesNo(LocalText.GetString("Tavern_PopUpMsg_DiaChargeRequired"), () => LobbyScene.GoTo(LobbyScene.Inv_PackageShopBuyDia, CloseResult));
    }

    /// <summary>For diamonds that bring heroes once a day, unless the player wants to be asked each time.</summary>
    private static Task<bool> Confirm(TavernPack pack, DrawPrice price, bool isTen, bool isMeant)
    {
        var answer = new TaskCompletionSource<bool>();
        string call = LocalText.GetString(isTen ? "Tavern_Btn_Ten" : "Tavern_Btn_One");
        if (pack.Type == TavernType.Helper || !price.IsDia || price.Now.Amount == 0 || TavernDataManager.GetCheckOnceDailySelect())
        {
            if (isMeant) return Task.FromResult(true);
            PopupManager.OpenMessagePopup_Deed(
                "", LocalText.GetStringFormat("Tavern_Call_Again_Confirm", isTen ? 10 : 1), call, Stake.Spends, () => answer.TrySetResult(true),
                () => answer.TrySetResult(false));
            return answer.Task;
        }

        PopupManager.OpenOneMessageCheckBoxPopup(
            "", LocalText.GetStringFormat("Tavern_Use_Dia_Contract_Confirm", UIUtils.ToMonetary(price.Now.Amount), isTen ? 10 : 1),
            LocalText.GetString("Common_Btn_Close"), call, LocalText.GetString("Common_Dont_Ask_Today"),
            doneClose: () => answer.TrySetResult(false), doneLeft: () => answer.TrySetResult(false), doneRight: () => answer.TrySetResult(true),
            onCheckBox: TavernDataManager.SetCheckOnceDialyBuyDia);
        return answer.Task;
    }

    /// <summary>The page is covered from the call until its result is closed, so that it does not flash up in between.</summary>
    private async Task Draw(TavernPack pack, int way, bool isTen)
    {
        SetTransitionEffect(true, CoverSeconds);
        try
        {
            if (await Ask(pack, way, isTen) is { } answer) await Receive(pack, isTen, answer);
        }
        finally
        {
            if (_result == null || !_result.IsOpened) SetTransitionEffect(false, 0);
        }
    }

    private void SetTransitionEffect(bool show, float seconds)
    {
        if (_view != null && _view.IsOpened) _view.SetTransitionEffect(show, seconds);
    }

    /// <summary>The guests are the player's before anything is shown.</summary>
    private async Task Receive(TavernPack pack, bool isTen, Answer answer)
    {
        DataManager.Inventory.UpdateReward(InventoryUpdateType.Consume, answer.Consumes);
        DataManager.Inventory.UpdateReward(InventoryUpdateType.Acquires, answer.Acquires);
        CloseResult();
        var results = pack.Type switch
        {
            TavernType.Helper => TavernReward.OfHelpers(answer.Acquires),
            TavernType.Legend => TavernReward.Mix(TavernReward.OfLegends(answer.Acquires, answer.Grades)),
            _ => TavernReward.Mix(TavernReward.OfHeroes(answer.Acquires)),
        };
        if (pack.Type == TavernType.Helper) await ShowHelpers(results, isTen);
        else await ShowGuests(results, pack, isTen);
        if (IsGone) return;
        PopupManager.OpenPopup(
            PopupId.TavernPluralResult,
            popup =>
            {
                UnseenCall.Forget();
                _result = (TavernPluralResultPopup)popup;
                _result.Show(results, pack, isTen, isMeant => _ = Call(pack, isTen, isMeant));
                _result.AddCloseAction(() =>
                {
                    // The next call goes on behind the cover.
                    if (!IsBusy) SetTransitionEffect(false, UncoverSeconds);
                });
            },
            isDimmedCloseable: false);
    }

    /// <returns>Null when nobody was called. What the page shows was out of date then, or the line is cut.</returns>
    private Task<Answer?> Ask(TavernPack pack, int way, bool isTen)
    {
        var answer = new TaskCompletionSource<Answer?>();
        (int count, string id) = (isTen ? 10 : 1, NetworkHandler.TransactionId);
        var kind = pack.Type switch
        {
            TavernType.Helper => GachaDataType.Helper,
            TavernType.Legend => GachaDataType.Legend,
            _ => GachaDataType.Hero,
        };
        new UnseenCall(kind, pack.Draw.Id, count, SelectedHelper?.Id ?? 0, id).Remember();
        if (pack.Type == TavernType.Helper)
            NetworkHandler.Tavern.HelperGachaAsync(id, pack.Draw.Id, way, count, SelectedHelper!.Id, pack.IsSale, Come, RefreshPurse, Fail, RefreshSales);
        else if (pack.Type == TavernType.Legend)
            NetworkHandler.Tavern.LegendGachaAsync(
                id, pack.Draw.Id, way, count, pack.IsSale,
                response => End(new Answer(response.Consumes, response.Acquires, response.Grades)), RefreshPurse, Fail, RefreshSales);
        else
            NetworkHandler.Tavern.HeroGachaAsync(id, pack.Draw.Id, way, count, pack.IsSale, Come, RefreshPurse, Fail, RefreshSales);
        return answer.Task;

        void Come(GachaResponse response) => End(new Answer(response.Consumes, response.Acquires, null));

        void Fail() => answer.TrySetResult(null);

        // After a failure the player may send the same call again: its guests come when nobody waits for them any more.
        void End(Answer came)
        {
            if (!answer.TrySetResult(came) && !IsGone) _ = Receive(pack, isTen, came);
        }
    }

    private void RefreshPurse() => NetworkHandler.Inventory.CurrencyListAsync(purse =>
    {
        DataManager.Inventory.SetInventoryCurrencies(purse.Currencies);
        RefreshView();
    });

    private void CloseResult()
    {
        if (_result != null && _result.IsOpened) _result.Close();
    }

    private void RefreshSales() => DataManager.Tavern.RequestGachaListAsync(RefreshView);

    private void RefreshView()
    {
        if (_view != null && _view.IsOpened) _view.UpdateView();
        if (_result != null && _result.IsOpened) _result.SetPriceInfo();
    }

    /// <param name="Grades">Of a legend's draw: the light in which each result stands.</param>
    private sealed record Answer(List<RewardItem>? Consumes, List<RewardItem>? Acquires, List<LegendGachaGrade>? Grades);
}

using Game.Services.Texts;
using Game.Shell;
using Game.Ui;
using Game.Ui.Popups;
using QvEngine.Input;

namespace Game.Features.Tavern;

/// <content>Who comes, one after another. The guests are the player's already: whatever the show does, it takes nothing away.</content>
public sealed partial class TavernSwipeContent
{
    /// <summary>Who came when the game was closed in the middle of a call. They are among the player's heroes already. Ends when they have been seen.</summary>
    public static async Task ShowUnseen()
    {
        if (UnseenCall.Find() is not { } call) return;
        // Without an answer the next start asks again.
        if (await call.FindGuests() is not { } guests) return;
        UnseenCall.Forget();
        if (guests.Count > 0) await PopupManager.ShowRewards(UIUtils.GetRewardList(guests), LocalText.GetString("Tavern_Came_Unseen"));
    }

    private static async Task ShowGuests(List<TavernReward> guests, TavernPack pack, bool isTen)
    {
        if (guests.Count == 0 || await OpenShow(PopupId.TavernGacha) is not TavernGachaPopup show) return;
        if (pack.Draw is QvMetaTable.Tables.LegendGachaTypeData legend) await show.PlayLegendsAsync(guests, legend);
        else await show.PlayAsync(guests, isTen);
        if (show != null && show.IsOpened) show.Close();
    }

    /// <summary>While the show is loaded nobody can go elsewhere, or the guests would come to another page.</summary>
    private static async Task<Popup?> OpenShow(PopupId id)
    {
        const float SecondsUntilSign = 1;
        var loading = GameService.Instance.LoadingNotifyManager;

        // The answer to any other question would end the wait of the loading sign.
        using var touches = TouchBlock.Begin("the called guests");
        loading.Show(SecondsUntilSign);
        try
        {
            return await PopupManager.OpenPopupAsync(id, false);
        }
        finally
        {
            loading.Hide();
        }
    }

    private static async Task ShowHelpers(List<TavernReward> results, bool isTen)
    {
        if (await OpenShow(PopupId.TavernHelperGacha) is not TavernHelperGachaPopup show) return;
        await show.PlayAsync(isTen ? 10 : 1);
        var shown = new HashSet<int>();
        foreach (var result in results.OrderByDescending(static result => result.IsNew))
        {
            int id = result.Helper?.Id ?? (result.Kind == TavernReward.ViewType.Helper ? result.Reward?.MetaId ?? 0 : 0);
            if (id == 0 || !shown.Add(id) || MetaTableManager.HelperRepository.Get(id) is not { } helper) continue;
            await Popup.UntilClosed(await PopupManager.OpenCommonHelperInfoPopup(helper, true));
        }

        if (show != null && show.IsOpened) show.Close();
    }
}

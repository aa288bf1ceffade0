using Game.Ui.Popups;
using QvEngine.Routines;

namespace Game.Features.Tavern;

/// <content>Who comes, one after another. The guests are the player's already: whatever the show does, it takes nothing away.</content>
public sealed partial class TavernSwipeContent
{
    private static async Task ShowGuests(List<TavernReward> guests, TavernPack.TavernType type, bool isTen)
    {
        if (guests.Count == 0 || await PopupManager.OpenPopupAsync(PopupId.TavernGacha, false) is not TavernGachaPopup show) return;
        if (type == TavernPack.TavernType.Legend) await show.PlayLegendsAsync(guests, isTen);
        else await show.PlayAsync(guests, isTen);
        if (show != null && show.IsOpened) show.Close();
    }

    private static async Task ShowHelpers(List<TavernReward> results, bool isTen)
    {
        if (await PopupManager.OpenPopupAsync(PopupId.TavernHelperGacha, false) is not TavernHelperGachaPopup show) return;
        await show.PlayAsync(isTen ? 10 : 1);
        var shown = new HashSet<int>();
        foreach (var result in results)
        {
            int id = result.Helper?.Id ?? (result.Kind == TavernReward.ViewType.Helper ? result.Reward?.MetaId ?? 0 : 0);
            if (id == 0 || !shown.Add(id) || MetaTableManager.HelperRepository.Get(id) is not { } helper) continue;
            await UntilClosed(await PopupManager.OpenCommonHelperInfoPopup(helper, true));
        }

        if (show != null && show.IsOpened) show.Close();
    }

    internal static async Task UntilClosed(Popup? popup)
    {
        while (popup != null && popup.IsOpened) await Wait.Frames(1);
    }
}

/*
 * Fetches the battle history, turns each record into a row with its place in the list, and opens
 * the popup that reads ItemDatas. The own defence is fetched separately, on demand, by OnMyDeck.
 */
using Game.Ui.Popups;
using QvApiModels.League.TopHonor;

namespace Game.Features.Leagues;

/// <summary>The last battles for honour, and the own defence as others meet it.</summary>
public sealed class TopHonorLeagueRecordContent : ArenaContent
{
    public List<TopHonorLeagueRecordListItem.ItemData> ItemDatas { get; private set; } = [];

    public async Task OnReqRecordAsync()
    {
        if (await NetworkHandler.TopHonor.TopHonorLeagueHistoryAsync() is { } answer && !IsGone) Show(answer);
    }

    public void Show(TopHonorLeagueRecordResponse answer)
    {
        // Filled before the popup opens. A missing list becomes an empty one, for which the popup
        // shows its notice.
        ItemDatas = [.. (answer.TopHonorLeagueRecords ?? []).Select(static (record, i) => new TopHonorLeagueRecordListItem.ItemData(record, i))];
        PopupManager.OpenPopup(PopupId.TophonorLeagueRecord, popup => popup.OnInitialize(this));
    }

    /// <summary>
    /// Needs no instance, as the answer goes straight into the popup and is not kept.
    /// </summary>
    public static void OnMyDeck() => NetworkHandler.TopHonor.TopHonorLeagueDefenceDeckAsync(static answer =>
        PopupManager.OpenPopup(PopupId.TophonorLeagueMydeck, popup => ((TopHonorLeagueMyDeckPopup)popup).SetData(answer.Heroes, answer.FateIds)));
}

/*
 * Fetches one ranked player's details and prepares them for the popup that shows their decks.
 * OnReqGetDetailAsync waits for the answer, OnResGetDetailAsync builds Data from it, and only then
 * does the popup open, since it reads Data in its Open.
 */
using Game.Data;
using Game.Services.Texts;
using Game.Ui;
using Game.Ui.Popups;
using Game.Ui.Rows.Advents;
using QvApiModels.Advent;
using QvMetaTable.Defines;

namespace Game.Features.Advent.Rankings;

/// <summary>How somebody beat the parade's leader.</summary>
public sealed class AdventUserDeckInfoContent : ContentBase
{
    public InfoData? Data { get; private set; }

    public async Task OnReqGetDetailAsync(long userId, long totalUser)
    {
        // A null answer, or content that is gone by then, ends the request without a popup.
        if (await NetworkHandler.Advent.GetDetailAsync(userId, DataManager.Advent.CurrentAdventLobbyId, null) is not { } answer || IsGone) return;
        if (OnResGetDetailAsync(answer, totalUser)) await OnStartContentAsync();
    }

    public override Task OnStartContentAsync() => PopupManager.OpenPopupAsync(PopupId.AdventUserDeckInfo, popup => ((AdventUserDeckInfoPopup)popup).OnInitialize(this));

    /// <returns>False when the parade is over meanwhile.</returns>
    public bool OnResGetDetailAsync(AdventRankDetailResponse answer, long totalUser)
    {
        if (DataManager.Advent.CurrentAdventData is not { } parade) return false;
        // An answer without details becomes a player of level 1, so the popup still has something
        // to show.
        var player = answer.RankingDetail ?? new AdventRankingDetail { Level = 1 };
        // Sorted once here, because DeckDmg and DeckItemDatas are both made from this list and
        // must agree by index. Missing decks give two empty lists.
        var decks = (player.Decks ?? []).OrderByDescending(static deck => deck.Damage).ToList();
        Data = new InfoData(
            MetaTableManager.MonsterRepository.Get(parade.MainBossId)?.ResourceId ?? 0,
            LocalText.GetString(parade.StrMainBossName),
            player,
            AdventMyRank.Data.GetTier(player.RankingOrder, totalUser),
            AdventDataManager.GetStringRank(player.RankingOrder, totalUser),
            decks.ConvertAll(static deck => deck.Damage),
            [.. decks.Select(static (deck, i) => new AdventUserDeckListItem.ItemData(deck, i))]);
        return true;
    }

    /// <param name="AdventMainBossResId">The leader's picture.</param>
    /// <param name="DeckDmg">What each troop did to the leader, the most first.</param>
    public sealed record InfoData(
        int AdventMainBossResId, string StrTitle, AdventRankingDetail Player, AdventTierType TierType, string StrRank, List<long> DeckDmg,
        List<AdventUserDeckListItem.ItemData> DeckItemDatas);
}

/*
 * Fills the list of ranked players and the player's own card, and opens a deck on a tap. A row
 * opens its own user's deck, while the own card opens the player's, or shows a message if they
 * have no place yet.
 */
using Game.Ui.Rows;
using Game.Ui.Rows.Advents;
using QvEngine;
using QvEngine.Layouts;

namespace Game.Features.Advent.Rankings;

/// <summary>The best players, and below them the player's own card.</summary>
public sealed class AdventChallengerRankTab : AdventRankingTabBase
{
    [Bind] private AdventMyRank _myRank;
    [Bind] private GameObject _goNoRanks;

    protected override void UpdateView(AdventRankingContent.RankingData data)
    {
        Fill<AdventChallengerRankListItem, AdventChallengerRankListItem.ItemData>(data.ChallengerRankDatas, OnClick_ListItem);
        _goNoRanks.SetActive(data.ChallengerRankDatas.Count == 0);
        _myRank.UpdateView(data.MyRank);
        // Assigned rather than added, so repeated updates still leave one handler.
        _myRank.ClickEvent = OnClick_MyInfo;
    }

    private void OnClick_ListItem(ListItem.ListItemData data)
    {
        if (data is AdventChallengerRankListItem.ItemData player) _content.OnUserDeckInfoPopup(player.UserId);
    }

    private void OnClick_MyInfo(bool isNone)
    {
        if (isNone) ToastManager.ShowSystemMsgStringId("Advent_Deck_PopUp_Toast_UnClear");
        else _content.OnUserDeckInfoPopup(DataManager.User.UserId);
    }
}

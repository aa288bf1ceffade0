using Game.Features.Advent.Rankings;
using Game.Services.Texts;
using Game.Ui;
using Game.Ui.Rows;
using Game.Ui.Rows.Advents;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Features.Advent;

/// <summary>After the parade: the three best on their blocks, the others below them, and oneself at the foot.</summary>
public sealed class AdventLobbyEnd : ContentPart<AdventContent>
{
    [Bind] private Image _imgTitle;
    [Bind] private GameObject _goRanks;
    [Bind] private GameObject _goLowRanks;
    [Bind] private AdventTopRank[] _topRanks = [];
    [Bind] private ListView _lowRanks;
    [Bind] private AdventMyRank _myRank;
    [Bind] private GameObject _goNoRank;
    [Bind] private Text _txtNoRank;

    public void SetRewardMode()
    {
        _ = DataManager.Advent.LoadLogo(_imgTitle);
        if (_content.RewardData is not { } ranking) return;
        _goRanks.SetActive(ranking.HasRanks);
        _goNoRank.SetActive(!ranking.HasRanks);
        if (!ranking.HasRanks)
        {
            _txtNoRank.Value = LocalText.GetStringFormat("Advent_UnRank_All_User_Txt", LocalText.GetString(DataManager.Advent.CurrentAdventData?.StrMainBossName));
            return;
        }

        for (int i = 0; i < _topRanks.Length; i++)
        {
            // The blocks stand for places, whatever order the players come in.
            _topRanks[i].UpdateView(ranking.TopRanks.Find(player => player.Rank == i + 1));
            _topRanks[i].ClickEvent = _content.OnUserDeckInfoPopup;
        }

        _goLowRanks.SetActive(ranking.LowRanks.Count > 0);
        _lowRanks.Init<AdventChallengerRankListItem>(ranking.LowRanks.Count, UpdateScrollLowRankListItem);
        _lowRanks.Refill();
        _myRank.UpdateView(ranking.MyRank);
        _myRank.ClickEvent = OnClick_MyRank;
    }

    private void UpdateScrollLowRankListItem(AdventChallengerRankListItem row, int index)
    {
        row.UpdateView(_content.RewardData?.LowRanks.ElementAtOrDefault(index));
        row.ClickEvent = OnClick_LowRankListItem;
    }

    private void OnClick_LowRankListItem(ListItem.ListItemData data)
    {
        if (data is AdventChallengerRankListItem.ItemData player) _content.OnUserDeckInfoPopup(player.UserId);
    }

    private void OnClick_MyRank(bool isNone)
    {
        if (!isNone) _content.OnUserDeckInfoPopup(DataManager.User.UserId);
    }
}

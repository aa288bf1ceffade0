using Game.Services.Texts;
using Game.Shell;
using Game.Ui;
using Game.Ui.Popups;
using Game.Ui.Widgets;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvMetaTable.Defines;

namespace Game.Features.Rankings;

/// <summary>A ranking, and who leads it.</summary>
public sealed class RankingCategoryListItem : ContentViewBase
{
    /// <summary>One for each ranking, in the order of <see cref="RankingCategory"/>.</summary>
    [Bind] private GameObject[] _goSets = [];

    [Bind] private Text[] _txtTitles = [];
    [Bind] private UserMark _userMark;
    [Bind] private Text _txtFirst;
    [Bind] private Text _txtValue;
    [Bind] private UIBadge _badge;
    [Bind] private GameObject _goGuide;

    private RankingBoard? _board;

    public void UpdateView(RankingBoard board)
    {
        _board = board;
        int set = (int)board.Category - (int)RankingCategory.RankingCampaign;
        for (int i = 0; i < _goSets.Length; i++) _goSets[i].SetActive(i % _txtTitles.Length == set);
        foreach (var title in _txtTitles) title.Value = LocalText.GetString(board.Data.CategoryStringId);
        _badge.SetActive(board.CanReward);
        _goGuide.SetActive(board.Category == RankingCategory.RankingHeroGrowth);
        if (board.First is not { } first) return;
        _userMark.UpdateView(first.ProfileMetaId, first.FrameMetaId, first.FlagMetaId, first.TitleMetaId);
        _txtFirst.Value = $"{LocalText.GetStringFormat("Guild_Join_Ranking", first.Order)} {first.Nickname}";
        _txtValue.Value = first.Description;
    }

    [Bind]
    private void OnClick_Ranks()
    {
        if (_board != null) RankingContent.OpenRankingListPage(_board);
    }

    [Bind]
    private void OnClick_Rewards()
    {
        if (_board != null) RankingContent.OpenRewardPopup(_board);
    }

    [Bind]
    private void OnClick_Guide() => GameService.Instance.PopupManager.OpenGuidePopup(new GuidePopup.GuideData(
        LocalText.GetString("Ranking_HeroGrowth_Desc_Title_Main"),
        [LocalText.GetString("Ranking_HeroGrowth_Desc_Title_01"), LocalText.GetString("Ranking_HeroGrowth_Desc_Title_02")],
        [LocalText.GetString("Ranking_HeroGrowth_Desc_Body_01"), LocalText.GetString("Ranking_HeroGrowth_Desc_Body_02")]));
}

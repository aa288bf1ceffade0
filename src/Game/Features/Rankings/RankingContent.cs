using Game.Ui;
using Game.Ui.Pages;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace Game.Features.Rankings;

/// <summary>The ranking board of the town: who came farthest, who has the finest troop, and who wins most.</summary>
public sealed class RankingContent : ContentBase
{
    /// <summary>Those that somebody leads.</summary>
    public List<RankingBoard> Boards { get; private set; } = [];

    /// <summary>Fetches them all anew. Without an answer one stays where one is.</summary>
    public override async Task OnStartContentAsync()
    {
        var (campaign, heroes, league) = (NetworkHandler.Campaign.GetRanksAsync(), NetworkHandler.Hero.GetRanksAsync(), NetworkHandler.League.GetRankingUsersAsync());
        await Task.WhenAll(campaign, heroes, league);
        if (IsGone || await campaign is not { } stages || await heroes is not { } scores || await league is not { } wins) return;
        List<RankingBoard> boards = [];
        Add(RankingCategory.RankingCampaign, DataManager.Campaign.ClearedStage?.StageId ?? 0, board => (stages.Ranks ?? []).Select(one => new RankUIData(
            board, one.UserId, one.Nickname ?? "", one.Order, one.ProfileMetaId, one.FrameMetaId, one.FlagMetaId, one.TitleMetaId, one.StageId)));
        Add(RankingCategory.RankingHeroGrowth, DataManager.Hero.GetGrowthPointScore(), board => (scores.GrowthRanks ?? []).Select(one => new RankUIData(
            board, one.UserId, one.NickName ?? "", one.Order, one.ProfileMetaId, one.FrameMetaId, one.FlagMetaId, one.TitleMetaId, one.Score)));
        Add(RankingCategory.RankingLeagueWar, wins.MyLeagueRecord?.AccWinCount ?? 0, board => (wins.RankingUsers ?? []).Select(one => new RankUIData(
            board, one.UserId, one.Nickname ?? "", one.Order, one.ThumbnailMetaId, one.FrameMetaId, one.FlagMetaId, one.TitleMetaId, one.WinCount)));
        SetData(boards);
        OnStartContent();

        void Add(RankingCategory category, long myValue, Func<RankingCategoryData, IEnumerable<RankUIData>> read)
        {
            if (MetaTableManager.RankingCategoryRepository.GetValues().FirstOrDefault(row => row.RankingCategory == category) is not { } row) return;
            List<RankUIData> ranks = [.. read(row)];
            boards.Add(new RankingBoard(row, ranks, ranks.FindLast(static player => player.IsMine) ?? Myself(row, myValue)));
        }
    }

    /// <summary>A board that nobody leads has nothing to show.</summary>
    public void SetData(IEnumerable<RankingBoard> boards) => Boards = [.. boards.Where(static board => board.First != null)];

    /// <summary>Opens with what is known.</summary>
    public override void OnStartContent() => PageManager.OpenPage(PageId.Ranking, page => ((RankingPage)page).OnInitialize(this));

    public static void OpenRankingListPage(RankingBoard board) => PageManager.OpenPage(PageId.RankingList, page => ((RankingListPage)page).SetData(board));

    public static void OpenRewardPopup(RankingBoard board) => OfScene<RankingRewardContent>().Open(board.Category);

    private static RankUIData Myself(RankingCategoryData board, long value)
    {
        var (user, mark) = (DataManager.User.User, DataManager.User.Profile?.Insignia);
        return new RankUIData(board, DataManager.User.UserId, user?.Nickname ?? "", -1, mark?.ThumbnailMetaId ?? 0, mark?.FrameMetaId ?? 0, 0, 0, value);
    }
}

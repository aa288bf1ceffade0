using Game.Ui.Pages;
using QvApiModels.League.TopHonor;

namespace Game.Features.Leagues;

/// <summary>All winners so far, and how their tournaments went.</summary>
public sealed class TopHonorHistoryContent : ArenaContent
{
    public List<TopHonorHistoryListItem.ItemData> ItemDatas { get; private set; } = [];

    /// <summary>The season that is looked at.</summary>
    public long Season { get; private set; }

    public async Task RequestHistoryList()
    {
        if (await NetworkHandler.TopHonor.GetMatchHistoryAsync() is { } answer && !IsGone) await Show(answer);
    }

    /// <summary>The newest first. Seasons without a winner are left out.</summary>
    public async Task Show(TournamentHistoryResponse answer)
    {
        DataManager.TopHonor.HistoryResponse = answer;
        ItemDatas = [.. (answer.TournamentHistoryRecords ?? []).Where(static record => record.WinnerParticipant != null).OrderByDescending(static record => record.Season)
            .Select(static record => new TopHonorHistoryListItem.ItemData(record.Season, record.WinnerParticipant!))];
        await PageManager.OpenPageAsync(PageId.TopHonorHistoryList, page => page.OnInitialize(this));
    }

    public async Task RequestMatchHistoryDetail(long season)
    {
        if (await NetworkHandler.TopHonor.GetMatchHistoryDetailAsync(season) is { } answer && !IsGone) await Show(answer, season);
    }

    public async Task Show(TournamentHistoryInfoResponse answer, long season)
    {
        (DataManager.TopHonor.HistoryInfoResponse, Season) = (answer, season);
        await PageManager.OpenPageAsync(PageId.TopHonorHistory, page => page.OnInitialize(this));
    }
}

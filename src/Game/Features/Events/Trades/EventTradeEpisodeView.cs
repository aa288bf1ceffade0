using QvEngine.Layouts;
using QvEngine.Widgets;
using QvMetaTable.Tables;

namespace Game.Features.Events.Trades;

/// <summary>Several deeds bring the coins, and together they open a story, chapter by chapter.</summary>
public sealed class EventTradeEpisodeView : EventTradeViewBase
{
    [Bind] private EventTradeEpisodeContentScore[] _contentScores = [];
    [Bind] private EventTradeEpisodeGaugePoint[] _gaugePoints = [];
    [Bind] private ProgressBar _slider;

    public override void UpdateView()
    {
        base.UpdateView();
        for (int i = 0; i < _contentScores.Length; i++) _contentScores[i].UpdateView(i < Missions.Count ? Missions[i] : null);
        IReadOnlyList<EventEpisodeGroupData> episodes = MetaTableManager.EventEpisodeGroupRepository.GetGroupDatas(Info.MetaData!.EventEpisodeGroupNum) ?? [];
        int points = Missions.Sum(static deed => deed.QuestScore);
        for (int i = 0; i < _gaugePoints.Length; i++) _gaugePoints[i].UpdateView(i < episodes.Count ? episodes[i] : null, points);
        if (episodes is not [{ EpisodeUnlockValue: var first }, .., { EpisodeUnlockValue: var last }] || last <= first) return;
        _slider.Value = Math.Clamp((float)(points - first) / (last - first), 0, 1);
    }
}

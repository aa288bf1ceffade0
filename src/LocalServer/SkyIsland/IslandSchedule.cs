using QvApiModels.SkyIsland;
using QvMetaTable.Defines;

namespace LocalServer.SkyIsland;

/// <summary>When the islands are there. Every row of the schedule is a first opening, which comes again for ever.</summary>
internal sealed class IslandSchedule(Call call)
{
    private readonly long _cycle = call.Tables.ConstantRepository.GetInt(ConstantKeys.SkyIslandCycleDays) * Calendar.Day;

    public List<SkyIslandOpen> Open => [.. Latest().Where(opening => opening.StartAt <= call.NowMs && call.NowMs < opening.EndAt)];

    /// <summary>The last openings of the islands that are away.</summary>
    public List<SkyIslandOpen> Past => [.. Latest().Where(opening => opening.EndAt <= call.NowMs)];

    public long? NextOpeningAt => Latest().Min(opening => (long?)(opening.StartAt > call.NowMs ? opening.StartAt : opening.StartAt + _cycle));

    /// <summary>For each row its last opening that has begun, or the first one where none has.</summary>
    private IEnumerable<SkyIslandOpen> Latest() =>
        from row in call.Tables.SkyIslandScheduleRepository.GetValues()
        let first = Calendar.TimeOf(row.OpenTime)
        let start = first + (Math.Max(0, call.NowMs - first) / _cycle * _cycle)
        let days = call.Tables.SkyIslandRepository.GetOrThrow(row.IslandId).MaintenanceDay
        select new SkyIslandOpen { Id = row.IslandId, StartAt = start, EndAt = start + (days * Calendar.Day) };
}

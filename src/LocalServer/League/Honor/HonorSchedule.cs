using QvMetaTable.Defines;

namespace LocalServer.League.Honor;

/// <summary>
/// The times of the top honor's seasons, which follow one another for ever, in Unix milliseconds. The world opens as a tournament is drawn,
/// so that the first applications come about when the first players have reached the league.
/// </summary>
internal sealed class HonorSchedule
{
    /// <summary>The made-up players have fought the seasons before it among themselves.</summary>
    private const int FoundingSeason = 4;

    private readonly long[] _lengths;
    private readonly long _cycle;
    private readonly long _foundingSeasonStart;

    public HonorSchedule(Call call)
    {
        long round = Hours(ConstantKeys.TopHonorRoundHours);
        _lengths = [Hours(ConstantKeys.TopHonorPrepareHours), Hours(ConstantKeys.TopHonorLeagueHours), Hours(ConstantKeys.TopHonorBettingHours), round, round, round, round];
        _cycle = _lengths.Sum();
        _foundingSeasonStart = Calendar.StartOfDay(Calendar.DayOf(call.People.FoundedAt)) - OffsetOf(HonorPhase.Betting);

        long Hours(string key) => call.Tables.ConstantRepository.GetInt(key) * Calendar.Hour;
    }

    public int SeasonAt(long time) => FoundingSeason + (int)(Math.Max(0, time - _foundingSeasonStart) / _cycle);

    public long StartOf(int season, HonorPhase phase) => _foundingSeasonStart + ((season - FoundingSeason) * _cycle) + OffsetOf(phase);

    private long OffsetOf(HonorPhase phase) => _lengths.Take((int)phase).Sum();
}

/*
 * Works out the season that a day belongs to, and describes it to the client. OfDay takes the
 * bounds of the day's calendar week and puts the start of the rest a number of hours from the
 * constants table before the end. IsResting and Describe both start from it, so they agree on the
 * moment when play stops.
 */
using QvApiModels.League;
using QvMetaTable.Defines;

namespace LocalServer.League.Tiers;

/// <summary>A season of the league: seven league days, the last of which ends with the rest. Times are Unix milliseconds.</summary>
internal readonly record struct LeagueWeek(int Number, long Start, long RestStart, long End)
{
    public static LeagueWeek OfDay(Call call, int day)
    {
        int number = Calendar.WeekOf(Calendar.StartOfDay(day));
        (long start, long end) = Period.OfWeeks(number);
        return new LeagueWeek(number, start, end - (call.Tables.ConstantRepository.GetInt(ConstantKeys.LeagueRestHours) * Calendar.Hour), end);
    }

    /// <summary>
    /// The moment at which the rest starts already belongs to it.
    /// </summary>
    public static bool IsResting(Call call) => call.NowMs >= OfDay(call, call.Today).RestStart;

    public static Season Describe(Call call)
    {
        LeagueWeek week = OfDay(call, call.Today);
        Period today = Period.OfDay(call.Today);
        // The last day is found by its end reaching the start of the rest. With 4 hours of rest,
        // the seventh day ends 4 hours after that start and counts, while the sixth ends 20 hours
        // before it and does not. From then on the next league day is next week's first, so its
        // start is the week's end and not today's.
        bool isResting = IsResting(call), isLastDay = today.End >= week.RestStart;
        return new Season
        {
            SeasonStartedAt = week.Start,
            SeasonEndedAt = week.RestStart,
            RestStartedAt = week.RestStart,
            RestEndedAt = week.End,
            LeagueStartedAt = isResting ? null : today.Start,
            NextLeagueStartedAt = isLastDay ? week.End : today.End,
            IsSeasonRestPeriod = isResting,
            IsLastLeagueInSeason = isLastDay && !isResting,
        };
    }
}

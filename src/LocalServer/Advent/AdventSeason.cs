using QvApiModels.Advent;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace LocalServer.Advent;

/// <summary>
/// The dates of one season: days of scouting, of battles, of the final ranking, and of rest. Seasons follow each other for ever,
/// and the rows of advent_lobby_data take turns. Now and then one comes late: the street rests before it, and the next one is in town
/// before it has left. So there are as many seasons in a year as if all were on time.
/// </summary>
internal sealed class AdventSeason
{
    /// <summary>A Wednesday.</summary>
    private static readonly long FirstOpening = Calendar.StartOfWeek(0) + (2 * Calendar.Day);

    private readonly Call _call;

    public AdventSeason(Call call, int number)
    {
        _call = call;
        Number = number;
        IReadOnlyList<AdventLobbyData> rows = call.Tables.AdventLobbyRepository.GetValues();
        Row = rows[Calendar.TurnOf(number, rows.Count)];
        long delay = number % call.Tables.ConstantRepository.GetInt(ConstantKeys.AdventLateEvery) == 0 ? Days(call, ConstantKeys.AdventLateDays) : 0;
        long opening = FirstOpening + (number * LengthOf(call)) + delay;
        Scouting = new Period(opening, opening + Days(call, ConstantKeys.AdventScoutingDays));
        Battles = new Period(Scouting.End, Scouting.End + Days(call, ConstantKeys.AdventBattleDays));
        Ceremony = new Period(Battles.End, Battles.End + Days(call, ConstantKeys.AdventRewardDays));
        Stall = new Period(opening, opening + LengthOf(call));
    }

    public int Number { get; }

    public Period Scouting { get; }

    public Period Battles { get; }

    /// <summary>While the final ranking is shown.</summary>
    public Period Ceremony { get; }

    /// <summary>While its shop sells, which is the whole season with its day of rest.</summary>
    public Period Stall { get; }

    public AdventLobbyData Row { get; }

    public bool IsInTown => Scouting.Start <= _call.NowMs && !IsOver;

    public bool IsOver => _call.NowMs >= Ceremony.End;

    /// <summary>The street tells of a parade only some days before it comes.</summary>
    public bool IsAnnounced => _call.NowMs >= Scouting.Start - Days(_call, ConstantKeys.AdventAnnounceDays);

    /// <summary>The state of its lobby and how long that lasts. The screens count down to the end and then ask again.</summary>
    public (AdventState State, Period Time) Phase =>
        _call.NowMs < Scouting.End ? (AdventState.Prepare, Scouting)
        : _call.NowMs < Battles.End ? (AdventState.Season, Battles)
        : (AdventState.Reward, Ceremony);

    /// <summary>Nothing new begins in the last minutes, so that what has begun can end.</summary>
    public bool AdmitsEntries => Battles.Holds(_call.NowMs)
        && _call.NowMs < Battles.End - (_call.Tables.ConstantRepository.GetInt(ConstantKeys.Advent_Admission_Restriction_Minute) * Calendar.Minute);

    /// <summary>Those that have a stall now: mostly one, two when one comes before the other has left, and none while the street rests.</summary>
    public static List<AdventSeason> Current(Call call) => Around(call).FindAll(season => season.Stall.Holds(call.NowMs));

    /// <summary>The one that opened last. It may be over.</summary>
    public static AdventSeason Latest(Call call) => Around(call).FindLast(season => season.Scouting.Start <= call.NowMs)!;

    /// <summary>The one that opens next.</summary>
    public static AdventSeason Next(Call call) => Around(call).Find(season => season.Scouting.Start > call.NowMs)!;

    /// <summary>None comes later than a whole season after its time, so these hold the last one, all current ones and the next.</summary>
    private static List<AdventSeason> Around(Call call)
    {
        int onTime = (int)((call.NowMs - FirstOpening) / LengthOf(call));
        return [.. Enumerable.Range(onTime - 1, 3).Select(number => new AdventSeason(call, number))];
    }

    private static long LengthOf(Call call) =>
        Days(call, ConstantKeys.AdventScoutingDays) + Days(call, ConstantKeys.AdventBattleDays)
        + Days(call, ConstantKeys.AdventRewardDays) + Days(call, ConstantKeys.AdventRestDays);

    private static long Days(Call call, string key) => call.Tables.ConstantRepository.GetInt(key) * Calendar.Day;
}

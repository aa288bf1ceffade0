using QvApiModels.Advent;
using QvApiModels.ErrorCodes;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace LocalServer.Advent;

/// <summary>
/// The dates of one season: days of scouting, of battles, of the final ranking, and of rest. Seasons follow each other for ever,
/// and the rows of advent_lobby_data take turns.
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
        Row = rows[number % rows.Count];
        long opening = FirstOpening + (number * LengthOf(call));
        Scouting = new Period(opening, opening + Days(call, ConstantKeys.AdventScoutingDays));
        Battles = new Period(Scouting.End, Scouting.End + Days(call, ConstantKeys.AdventBattleDays));
        Ceremony = new Period(Battles.End, Battles.End + Days(call, ConstantKeys.AdventRewardDays));
        EndsAt = opening + LengthOf(call);
    }

    public int Number { get; }

    public Period Scouting { get; }

    public Period Battles { get; }

    /// <summary>While the final ranking is shown.</summary>
    public Period Ceremony { get; }

    /// <summary>After the rest, when the next season opens.</summary>
    public long EndsAt { get; }

    public AdventLobbyData Row { get; }

    public bool IsResting => _call.NowMs >= Ceremony.End;

    /// <summary>The state of its lobby and how long that lasts. The screens count down to the end and then ask again.</summary>
    public (AdventState State, Period Time) Phase =>
        _call.NowMs < Scouting.End ? (AdventState.Prepare, Scouting)
        : _call.NowMs < Battles.End ? (AdventState.Season, Battles)
        : (AdventState.Reward, Ceremony);

    /// <summary>Nothing new begins in the last minutes, so that what has begun can end.</summary>
    public bool AdmitsEntries => Battles.Holds(_call.NowMs)
        && _call.NowMs < Battles.End - (_call.Tables.ConstantRepository.GetInt(ConstantKeys.Advent_Admission_Restriction_Minute) * Calendar.Minute);

    public static AdventSeason Current(Call call) => new(call, (int)((call.NowMs - FirstOpening) / LengthOf(call)));

    /// <summary>The current season, if it is the one of the lobby that a client named.</summary>
    public static AdventSeason Named(Call call, int lobbyId)
    {
        Refusal.If(call.Tables.AdventLobbyRepository.Get(lobbyId) == null, QvErrorCode.ECA_ADVENT_LOBBY_DATA_NOT_FOUND);
        AdventSeason season = Current(call);
        Refusal.Unless(season.Row.Id == lobbyId, QvErrorCode.ECA_ADVENT_SCHEDULE_NOT_FOUND, "Another parade is in town.");
        return season;
    }

    private static long LengthOf(Call call) =>
        Days(call, ConstantKeys.AdventScoutingDays) + Days(call, ConstantKeys.AdventBattleDays)
        + Days(call, ConstantKeys.AdventRewardDays) + Days(call, ConstantKeys.AdventRestDays);

    private static long Days(Call call, string key) => call.Tables.ConstantRepository.GetInt(key) * Calendar.Day;
}

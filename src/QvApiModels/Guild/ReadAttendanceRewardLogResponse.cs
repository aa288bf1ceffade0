namespace QvApiModels.Guild;

/// <summary>The answer to DELETE /guild/attendance/reward-log.</summary>
public sealed class ReadAttendanceRewardLogResponse;

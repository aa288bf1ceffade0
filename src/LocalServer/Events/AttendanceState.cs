namespace LocalServer.Events;

/// <summary>A player's page of the monthly calendar.</summary>
internal sealed class AttendanceState
{
    /// <summary>The first visit of the latest day that was counted, in Unix milliseconds.</summary>
    public long AttendedAt { get; set; }

    public int Days { get; set; }

    /// <summary>Rows of event_monthly_attendance_reward_data.</summary>
    public List<int> Taken { get; set; } = [];
}

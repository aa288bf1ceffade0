using LocalServer.Missions;

namespace LocalServer.Events;

/// <summary>What a player has done in one run of an event. Each kind of event uses its share of it.</summary>
internal sealed class EventRun
{
    public long Start { get; set; }

    /// <summary>The day on which the player met it.</summary>
    public int FirstDay { get; set; }

    /// <summary>Whether the player has been shown it. Nobody pays for what they have not seen.</summary>
    public bool IsShown { get; set; }

    public GoalSheet Goals { get; set; } = new();

    /// <summary>Attendance: on how many days the player came, and the last of them.</summary>
    public int Days { get; set; }

    public int LastDay { get; set; }

    /// <summary>A choice: the id of the row of event_choice_group_data that was picked, or 0.</summary>
    public int ChoiceId { get; set; }

    public PassTrack? Pass { get; set; }

    /// <summary>Trade: how many repetitions of each goal have been paid.</summary>
    public Dictionary<int, int> Paid { get; set; } = [];

    /// <summary>Trade: how often each article was bought.</summary>
    public Dictionary<int, int> Bought { get; set; } = [];

    /// <summary>The run before, as it was left. A wrong date that is put right leads back into it.</summary>
    public EventRun? Previous { get; set; }
}

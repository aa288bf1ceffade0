namespace QvApiModels.Guild.War;

/// <summary>Whether a defender can be attacked.</summary>
public enum MemberState
{
    Undefined = 0,

    /// <summary>Free.</summary>
    None = 1,

    /// <summary>Somebody is choosing a team against this member.</summary>
    Ready = 2,

    /// <summary>Somebody is fighting this member.</summary>
    During = 3,

    /// <summary>Beaten, and recovering.</summary>
    RegenTime = 4,
}

namespace Game.Battle.Effects;

/// <summary>What happens to a wish for one more effect when ten of its kind play already.</summary>
public enum ReqType
{
    /// <summary>It is refused.</summary>
    Null,

    /// <summary>The oldest ends.</summary>
    New,

    /// <summary>The oldest is handed out as it is.</summary>
    Reuse,

    /// <summary>There is one more.</summary>
    UnLimit,
}

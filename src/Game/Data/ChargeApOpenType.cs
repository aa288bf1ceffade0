namespace Game.Data;

/// <summary>Why the player is offered more energy.</summary>
public enum ChargeApOpenType
{
    /// <summary>The player asked.</summary>
    Recharge,

    /// <summary>A battle could not begin.</summary>
    NotEnough,
}

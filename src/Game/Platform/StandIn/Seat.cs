namespace Game.Platform.StandIn;

/// <summary>Who plays on one server.</summary>
internal class Seat
{
    /// <summary>The member who is signed in, or 0.</summary>
    public int SignedIn { get; set; }

    /// <summary>A guest who has made room for others, or 0. Whoever signs in as guest next is them.</summary>
    public int WaitingGuest { get; set; }
}

namespace LocalServer.Inventory;

/// <summary>A player's energies as they were when somebody last looked.</summary>
internal sealed class EnergyState
{
    public Dictionary<int, Pool> Pools { get; set; } = [];

    /// <summary>One kind of energy.</summary>
    internal sealed class Pool
    {
        public int Count { get; set; }

        /// <summary>When the last point came by itself, or a full pool was last drawn from.</summary>
        public long RefilledAt { get; set; }
    }
}

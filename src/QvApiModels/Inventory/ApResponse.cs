namespace QvApiModels.Inventory;

/// <summary>The answer to GET /inventory/ap/current.</summary>
public sealed class ApResponse
{
    public ApItem[]? ApItems { get; set; }
    public long CurrentTime { get; set; }

    /// <summary>One kind of action points. Below the maximum, one is added for each whole interval since the last.</summary>
    public sealed class ApItem
    {
        public int ApCurrencyId { get; set; }
        public int Count { get; set; }
        public int MaxCount { get; set; }

        /// <summary>Seconds for one point.</summary>
        public long CurrentInterval { get; set; }

        public long NextInterval { get; set; }
        public long LastReplenishedTime { get; set; }

        public override string ToString() => TextForm.WithCommas(this);
    }
}

namespace QvCore.Models;

/// <summary>What it costs to start something of a hero afresh, and what comes back.</summary>
public sealed record HeroReset(Price Fee, List<Price> Refund);

namespace LocalServer.League.Honor;

/// <summary>The phases of a season of the top honor, in their order.</summary>
internal enum HonorPhase
{
    Prepare,
    League,
    Betting,
    Last16,
    Last8,
    Last4,
    Final,
    Over,
}

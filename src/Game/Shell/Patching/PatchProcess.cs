using QvEngine;

namespace Game.Shell.Patching;

/// <summary>Brings the bundles up to date at the start of the game.</summary>
public sealed partial class PatchProcess : Component
{
    /// <summary>Completes when the game may go on. A player who declines the download leaves the game.</summary>
    public Task StartPatch(IPatchView view) => Task.CompletedTask;
}

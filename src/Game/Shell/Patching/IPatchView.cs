namespace Game.Shell.Patching;

/// <summary>Where the player sees how far a download is: the intro scene.</summary>
public interface IPatchView
{
    void SetActivePatch(bool isActive);

    /// <param name="progress">From 0 to 1, of the bundle that is on its way.</param>
    void SetPatchProgress(float progress);

    void SetPatchStep(string text);
}

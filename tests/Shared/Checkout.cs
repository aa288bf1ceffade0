/*
 * Finds the checkout once, by climbing from the test binaries to the folder that holds Qv.slnx.
 */
namespace Tests.Shared;

/// <summary>Where the content lies that tests read.</summary>
internal static class Checkout
{
    public static string Root { get; } = Find();

    private static string Find()
    {
        // Past the root GetDirectoryName gives null, and Path.Combine then throws instead of
        // looping on.
        string folder = AppContext.BaseDirectory;
        while (!File.Exists(Path.Combine(folder, "Qv.slnx"))) folder = Path.GetDirectoryName(folder)!;
        return folder;
    }
}

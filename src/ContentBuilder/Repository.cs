namespace ContentBuilder;

/// <summary>Finds the checkout this program was built in, so that it works from any current directory.</summary>
internal static class Repository
{
    private const string Landmark = "Qv.slnx";

    public static string FindRoot()
    {
        for (var folder = new DirectoryInfo(AppContext.BaseDirectory); folder != null; folder = folder.Parent)
            if (File.Exists(Path.Combine(folder.FullName, Landmark)))
                return folder.FullName;
        return Directory.GetCurrentDirectory();
    }
}

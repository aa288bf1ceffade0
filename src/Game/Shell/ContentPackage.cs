using System.Reflection;
using Game.Services.Assets;
using QvEngine;
using QvEngine.Layouts;

namespace Game.Shell;

/// <summary>Everything that the build made for the game to load: tables, art, layouts, sounds.</summary>
public static class ContentPackage
{
    public static string Missing => "The content package is missing. Start the game with ./play, which builds it.";

    public static string Folder { get; } = Find();

    /// <summary>Lets the engine load from the package, and layouts name the game's classes.</summary>
    public static void Open()
    {
        if (!Directory.Exists(Folder)) throw new DirectoryNotFoundException(Missing);
        Resources.Use(Folder);
        ResourceManager.Bundles = null;
        LayoutLibrary.Register(Assembly.GetExecutingAssembly());
        LayoutLibrary.Open(Path.Combine(Folder, "Layouts"));
    }

    /// <summary>Puts folders with newer art, sound and layouts before the package. Whatever is on the screen stays as it is.</summary>
    public static void Renew(IReadOnlyList<string> newer)
    {
        string[] folders = [.. newer, Folder];
        if (folders.SequenceEqual(Resources.Folders.Select(static folder => folder.Root))) return;
        Resources.Use(folders);
        LayoutLibrary.Open(Array.ConvertAll(folders, static folder => Path.Combine(folder, "Layouts")));
    }

    private static string Find()
    {
        for (var folder = new DirectoryInfo(AppContext.BaseDirectory); folder != null; folder = folder.Parent)
        {
            string package = Path.Combine(folder.FullName, "build", "package");
            if (Directory.Exists(package)) return package;
        }

        return Path.Combine(AppContext.BaseDirectory, "package");
    }
}

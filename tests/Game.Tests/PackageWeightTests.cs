using Game.Shell;

namespace Game.Tests;

public sealed class PackageWeightTests
{
    private const long Most = 320_000_000;

    /// <summary>Players download it whole.</summary>
    [Fact]
    public void The_package_stays_light()
    {
        var folders = new DirectoryInfo(ContentPackage.Folder).EnumerateFiles("*", SearchOption.AllDirectories)
            .GroupBy(static file => Path.GetRelativePath(ContentPackage.Folder, file.FullName).Split(Path.DirectorySeparatorChar)[0], static file => file.Length)
            .Select(static folder => (Name: folder.Key, Bytes: folder.Sum())).OrderByDescending(static folder => folder.Bytes).ToList();
        Assert.True(folders.Sum(static folder => folder.Bytes) < Most, string.Join('\n', folders.Select(static folder => $"{folder.Bytes / 1_000_000,5} MB {folder.Name}")));
    }
}

namespace LocalServer.Tests.Storage;

/// <summary>A computer that several people use.</summary>
public sealed class PrivacyTests
{
    private const UnixFileMode Owner = UnixFileMode.UserRead | UnixFileMode.UserWrite;

    [Fact]
    public async Task Only_the_players_own_user_can_read_the_players_file_its_log_and_its_copies()
    {
        if (OperatingSystem.IsWindows()) return;
        await using TestServer server = await TestServer.Start();
        await server.Restart();
        Check();

        // As earlier games have left them.
        await server.Restart(() => Array.ForEach(Files(), OpenToAll));
        Check();

        string[] Files() => Directory.GetFiles(Path.GetDirectoryName(server.DatabaseFile)!, "players.db*");

        void Check()
        {
            string[] files = Files();
            Assert.Contains(server.DatabaseFile + "-wal", files);
            Assert.Contains(server.DatabaseFile + ".copy-0", files);
            Assert.All(files, static file => Assert.Equal((file, Owner), (file, RightsOf(file))));
        }
    }

    private static void OpenToAll(string file)
    {
        if (!OperatingSystem.IsWindows()) File.SetUnixFileMode(file, Owner | UnixFileMode.GroupRead | UnixFileMode.OtherRead);
    }

    private static UnixFileMode RightsOf(string file) => OperatingSystem.IsWindows() ? Owner : File.GetUnixFileMode(file);
}

namespace App.Tests;

public sealed class CommandLineTest
{
    [Theory]
    [InlineData("http://127.0.0.1:5000/", "http://127.0.0.1:5000")]
    [InlineData("http://localhost:5000", "http://127.0.0.1:5000")]      // or the player's own server would be a stranger's
    [InlineData("https://games.test", "https://games.test")]
    [InlineData("games.test:5000", null)]
    public void A_server_is_known_by_its_address(string named, string? address) => Assert.Equal(address, CommandLine.Parse(["--host", named], out _)?.Host);
}

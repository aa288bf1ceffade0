using System.Diagnostics.CodeAnalysis;
using System.Globalization;
using QvApiModels.Endpoints;
using QvEngine.Storage;

namespace Game.Services.Network;

/// <summary>Where the game finds its server: inside the program, or at the host that the player named.</summary>
public static class ServerLink
{
    private const string OwnHost = "127.0.0.1";

    /// <summary>Such as "http://127.0.0.1:40123". Completes when the server is ready, and fails when it cannot start.</summary>
    [AllowNull]
    public static Task<string> Host
    {
        get => field ?? Task.FromException<string>(new InvalidOperationException("The game was started without a server."));
        set;
    }

    /// <summary>
    /// The key of a text about the players' file that the player must read before signing in, or null. It is known once <see cref="Host"/> is.
    /// </summary>
    public static string? SaveNotice { get; set; }

    /// <summary>The key of the text that says what keeps the game from its server, or null.</summary>
    public static string? Obstacle { get; set; }

    /// <summary>Finds the server once more, and starts the one inside the program.</summary>
    public static Func<Task<string>>? Starter { get; set; }

    /// <summary>Whether the server is part of this program: then the game needs no network.</summary>
    public static bool IsInside { get; set; }

    /// <summary>The address that the player named, or null.</summary>
    public static Uri? Named { get; set; }

    /// <summary>
    /// The named server, such as "127.0.0.1:5000", if it is somebody else's. Null at home: with the server inside, and with one that runs alone but
    /// serves the players of this folder. Whoever else listens on its port cannot hold the file.
    /// </summary>
    public static string? Stranger => Named is { } server && !(server.Host == OwnHost && PlayerFiles.IsHeld(HoldOf(server))) ? server.Authority : null;

    /// <summary>
    /// Lets the server's time pass, for showings and tests that win battles faster than anybody can: the server believes no such win. Null where its
    /// clock is the machine's.
    /// </summary>
    public static Action<TimeSpan>? PassTime { get; set; }

    /// <summary>The file that a server which runs alone holds in the folder of its players, as long as it answers at this address.</summary>
    public static string HoldOf(Uri server) => string.Create(CultureInfo.InvariantCulture, $"served-at-{server.Port}");

    /// <summary>A server that could not start gets another chance: the player may have cleared the way.</summary>
    public static void TryAgain()
    {
        if (Host.IsFaulted && Starter != null) Host = Starter();
    }

    /// <summary>The application configuration, which names every other address.</summary>
    public static async Task<string> ConfigurationUrl() => await Host + StaticFiles.AppConfig;
}

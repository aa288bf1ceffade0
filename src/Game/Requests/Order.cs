using QvSdk;

namespace Game.Requests;

/// <summary>
/// A call to the server that the player's action needs, and what sets it apart from a plain one. However often it is sent, the server
/// carries it out once.
/// </summary>
/// <param name="Name">The method that sends it, for the guard and the log.</param>
/// <param name="Call">Sends it. It may run several times, so it must make the same request each time.</param>
/// <param name="Done">Gets the answer; and null after a failure where <see cref="EndsWithNull"/> says so.</param>
public sealed record Order<T>(string Name, Func<Task<T>> Call, Action<T>? Done = null)
{
    /// <summary>For a call that takes an id of what the player does. It is made here, once, so each retry sends the same one.</summary>
    public Order(string name, Func<string, Task<T>> call, Action<T>? done = null)
        : this(name, WithOneId(call), done)
    {
    }

    /// <summary>A second one is dropped while the first is under way.</summary>
    public bool IsGuarded { get; init; }

    /// <summary>No sign of waiting, and no word of a failure.</summary>
    public bool IsSilent { get; init; }

    /// <summary>A refusal is shown with one button, which sends the same again: where there is no other way on, or a battle's result would be lost.</summary>
    public bool AsksToResend { get; init; }

    /// <summary>How often it is sent again by itself when the line fails, with longer and longer pauses.</summary>
    public int Repeats { get; init; }

    /// <summary>The same when nobody waits for it. A player who does hears of the first failure.</summary>
    public int BackgroundRepeats { get; init; }

    /// <summary>Whether refusals are repeated as well.</summary>
    public bool RepeatsRefusals { get; init; }

    /// <summary>A refusal after which the same is sent once more at once, because the server was only busy with the player's bag. 0 for none.</summary>
    public int ResentRefusal { get; init; }

    /// <summary>Hears of a refusal first. Returns whether that was all: then nothing is shown.</summary>
    public Func<QvApiException, bool>? Refused { get; init; }

    /// <summary>Hears of a refusal once the player was told of it.</summary>
    public Action<QvApiException>? Told { get; init; }

    /// <summary>Runs after any failure, before the player is told.</summary>
    public Action? Failed { get; init; }

    /// <summary>The caller also hears of a failure, as an answer that is null. A retry by the player then brings a second answer.</summary>
    public bool EndsWithNull { get; init; }

    internal PlayerAction Action { get; } = new();

    private static Func<Task<T>> WithOneId(Func<string, Task<T>> call)
    {
        string id = NetworkHandler.TransactionId;
        return () => call(id);
    }
}

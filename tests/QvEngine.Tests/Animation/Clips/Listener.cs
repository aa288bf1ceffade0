namespace QvEngine.Tests.Animation.Clips;

/// <summary>Has methods that clips call by their names.</summary>
public sealed class Listener : Component
{
    public List<string> Heard { get; } = [];

    public void Hit(string part) => Heard.Add($"hit {part}");

    public void Count(int number) => Heard.Add($"count {number}");

    public void Finish() => Heard.Add("finish");
}

namespace Game.Services.Assets;

/// <summary>A page of rules: words and pictures below each other. It is a file of the content's folder GameRuleData.</summary>
public sealed class GameRuleData
{
    public enum ContentType
    {
        Image = 0,
        String = 1,
    }

    public IReadOnlyList<RuleData> GameRuleDatas { get; init; } = [];

    /// <param name="ContentType">What the key names: an event's sprite, or a text.</param>
    /// <param name="Key">The name.</param>
    public sealed record RuleData(ContentType ContentType, string Key);
}

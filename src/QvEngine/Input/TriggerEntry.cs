namespace QvEngine.Input;

/// <summary>An answer of a <see cref="TouchTrigger"/>.</summary>
internal sealed record TriggerEntry(TriggerKind Kind, Action<Touch> Answer);

namespace Game.Features.Postbox;

/// <summary>A letter without anything in it.</summary>
public sealed class InboxTextPopup : InboxLetterPopup;

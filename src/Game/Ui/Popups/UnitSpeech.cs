namespace Game.Ui.Popups;

/// <summary>What a hero says on first sight.</summary>
/// <param name="SpeechKey">The line's id among the texts of stories.</param>
public sealed record UnitSpeech(string SpeechKey);

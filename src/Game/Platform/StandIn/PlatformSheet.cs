using QvEngine;
using QvEngine.Drawing;
using QvEngine.Input;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Platform.StandIn;

/// <summary>
/// A small window of the platform, above everything of the game and free of its locks, as a phone's own windows are. It answers exactly
/// once; the back key, another window and its own end count as no choice.
/// </summary>
public sealed class PlatformSheet : Component
{
    /// <summary>What <see cref="Open"/> is answered when nothing was chosen.</summary>
    public const int NoChoice = 0;

    private const float ReadSeconds = 1;

    private static PlatformSheet? _open;

    [Bind] private Text _txtTitle;
    [Bind] private Text _txtMessage;
    [Bind] private Button[]? _btnsChoice;
    private Action<int>? _done;

    /// <summary>Opens a window. The answer is the number of the key, from 1.</summary>
    public static void Open(string layout, Action<PlatformSheet> fill, Action<int> done)
    {
        if (_open != null) _open.Close(NoChoice);
        var sheet = _open = LayoutLibrary.Load(layout).Create<PlatformSheet>();
        sheet.GameObject.KeepAcrossScenes();
        sheet._done = done;
        TouchDispatcher.ForeignWindow = sheet.GameObject;
        fill(sheet);
    }

    /// <summary>Writes two texts of the player's language. The second may have places for <paramref name="details"/>.</summary>
    public void Say(string titleKey, string messageKey, params object[] details)
    {
        _txtTitle.Value = LayoutLibrary.TextOfKey(titleKey);
        _txtMessage.Value = string.Format(System.Globalization.CultureInfo.InvariantCulture, LayoutLibrary.TextOfKey(messageKey), details);
    }

    /// <summary>Writes on the first keys, and hides those that have no text.</summary>
    public void Offer(params string[] choices)
    {
        for (int i = 0; i < _btnsChoice!.Length; i++)
        {
            _btnsChoice[i].GameObject.SetActive(i < choices.Length);
            if (i < choices.Length) _btnsChoice[i].Text = choices[i];
        }
    }

    /// <summary>Writes more about a choice below its name.</summary>
    public void Explain(int choice, string text) => _btnsChoice![choice - 1].Text += $"\n{text}";

    /// <summary>A choice that loses something waits until there was time to read what.</summary>
    public void HoldBack(int choice)
    {
        var key = _btnsChoice![choice - 1];
        key.Interactable = false;
        CallLater(ReadSeconds, () => key.Interactable = true);
    }

    protected override void OnCreated()
    {
        for (int i = 0; i < (_btnsChoice?.Length ?? 0); i++)
        {
            int choice = i + 1;
            _btnsChoice![i].Clicked += () => Close(choice);
        }

        InputState.KeyPressed += OnKey;
    }

    protected override void OnDestroyed()
    {
        InputState.KeyPressed -= OnKey;
        Answer(NoChoice);
    }

    [Bind] private void OnClick_Close() => Close(NoChoice);

    private void OnKey(Key key)
    {
        if (key != Key.Back) return;
        InputState.Take(Key.Back);
        Close(NoChoice);
    }

    private void Close(int choice)
    {
        GameObject.Destroy();
        Answer(choice);
    }

    private void Answer(int choice)
    {
        var done = _done;
        _done = null;
        done?.Invoke(choice);
    }
}

using System.Numerics;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvMetaTable.Defines;

namespace Game.Battle.Hud;

/// <summary>The moves or the time that are left. It turns red before the end.</summary>
public sealed class UILimitView : Component
{
    private const int LastSeconds = 20;
    private const int LastTurns = 3;
    private const string LastFormat = "<color=#ff4646>{0}</color>";

    [Bind] private Text _txt;
    [Bind] private Image _imgBg;
    [Bind] private Sprite _spriteTurn;
    [Bind] private Sprite _spriteTimer;
    [Bind] private Vector2 _generalPos = new(0, -32);
    [Bind] private Vector2 _guildwarPos = new(0, -175);

    private int _shownSeconds = -1;

    /// <summary>Asked in every frame, and written once a second.</summary>
    public void ShowLeftTime(int leftSeconds)
    {
        if (_shownSeconds == leftSeconds) return;
        _shownSeconds = leftSeconds;
        Show(_spriteTimer, $"{leftSeconds / 60:D2}:{leftSeconds % 60:D2}", leftSeconds <= LastSeconds);
    }

    public void ShowLeftTurn(int leftTurn)
    {
        _shownSeconds = -1;
        Show(_spriteTurn, $"{leftTurn}", leftTurn <= LastTurns);
    }

    public void MoveTo(GameMode mode) => Transform.AnchoredPosition = StandsLower(mode) ? _guildwarPos : _generalPos;

    /// <summary>Guild battles have the names of both players where it stands otherwise.</summary>
    internal static bool StandsLower(GameMode mode) => mode is GameMode.GuildWar or GameMode.GuildDuel;

    private void Show(Sprite sign, string text, bool isAlmostOver)
    {
        _imgBg.Sprite = sign;
        _txt.Value = isAlmostOver ? string.Format(System.Globalization.CultureInfo.InvariantCulture, LastFormat, text) : text;
    }
}

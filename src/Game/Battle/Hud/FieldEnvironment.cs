using System.Collections;
using System.Numerics;
using Game.Services.Assets;
using Game.Ui;
using QvEngine;
using QvEngine.Animation.Tweens;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Routines;
using QvValues;

namespace Game.Battle.Hud;

/// <summary>The field behind the enemies, its light, and the places on which they stand.</summary>
public sealed class FieldEnvironment : Component
{
    private const string Folder = "Background/Ingame/";
    private const float FrontWay = -2;
    private const float BackWay = -0.3f;
    private const float QuickSeconds = 0.05f;
    private const float MoodSeconds = 0.2f;

    private static readonly Color NoMood = new(0, 0, 0, 0);
    private static readonly Color Dark = Color.Parse("#0006309D");
    private static readonly Color Hurt = Color.Parse("#FF13013E");

    [Bind] private Comp_FieldCoordinate _fieldCoordinate;
    [Bind] private RawImage _textureMapBackgroundFront;
    [Bind] private RawImage _textureMapBackgroundBack;
    [Bind] private Image _tcMapBackgroundMood;

    /// <summary>The light of the moment. A flash returns to it, however many come at once.</summary>
    private Color _mood = NoMood;

    /// <summary>For modes whose field does not move.</summary>
    public void SetMapTexture(string textureName) => _textureMapBackgroundFront.Texture = Load(textureName);

    /// <param name="bg1">What is near.</param>
    /// <param name="bg2">What is far away.</param>
    public void SetTileMaptextures(string bg1, string bg2)
    {
        SetTile(_textureMapBackgroundFront, bg1, nameof(_textureMapBackgroundFront));
        SetTile(_textureMapBackgroundBack, bg2, nameof(_textureMapBackgroundBack));
    }

    /// <summary>The troop walks on to the next wave: what is near passes by faster.</summary>
    public void TileMapTextures(float duration, float delay)
    {
        if (duration > 0) StartRoutine(WalkOn(duration, delay));
    }

    /// <summary>Where on the screen a place of the field is.</summary>
    public Vector2 GetCoordTransform(float x, float y) => _fieldCoordinate.GetPosition(x, y);

    public void MoodToNone() => SetMood(NoMood, QuickSeconds);

    public void MoodToDark() => SetMood(Dark, MoodSeconds);

    public void MoodToNormal() => SetMood(NoMood, MoodSeconds);

    /// <summary>A short red flash.</summary>
    public void MoodToHitDamage()
    {
        Tween.KillAll(_tcMapBackgroundMood);
        _tcMapBackgroundMood.ColorTo(Hurt, QuickSeconds).OnComplete(() => _tcMapBackgroundMood.ColorTo(_mood, QuickSeconds));
    }

    private void SetMood(Color mood, float seconds)
    {
        _mood = mood;
        Tween.KillAll(_tcMapBackgroundMood);
        _tcMapBackgroundMood.ColorTo(mood, seconds);
    }

    private static Texture? Load(string name) => ResourceManager.LoadResource<Texture>(Folder + name, ResourceManager.Bundle.background_ingame);

    private static void SetTile(RawImage layer, string name, string layerName)
    {
        layer.Texture = Load(name);
        UIUtils.SetImageUVTiling(layer, 0, 0);
        if (layer.Texture is { } texture) texture.Repeats = true;
        else Log.Warning($"SetTileMaptextures : {layerName}.texture == null");
    }

    private IEnumerator WalkOn(float duration, float delay)
    {
        if (delay > 0) yield return Wait.Seconds(delay);
        var (front, back) = (_textureMapBackgroundFront.Part, _textureMapBackgroundBack.Part);
        for (float time = 0; time < duration;)
        {
            yield return null;
            time += Time.Delta;
            float way = Math.Min(1, time / duration);
            UIUtils.SetImageUVTiling(_textureMapBackgroundFront, front.X + (FrontWay * way), front.Y);
            UIUtils.SetImageUVTiling(_textureMapBackgroundBack, back.X + (BackWay * way), back.Y);
        }
    }
}

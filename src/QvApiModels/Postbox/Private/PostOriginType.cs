namespace QvApiModels.Postbox.Private;

/// <summary>Travels in <see cref="PostMessage"/>.</summary>
public enum PostOriginType
{
    ADMIN = 0,
    COUPON = 1,
    ADVENT = 2,
}

using System.Globalization;
using System.Xml;
using System.Xml.Linq;

namespace Game.Services.Delivery;

/// <summary>Reads the lists of bundles: an XML file whose root has an element for each.</summary>
public static class AssetbundleUtil
{
    /// <exception cref="InvalidDataException">It is no such list, or a name in it could lead to another file.</exception>
    public static AssetBundleInfo[] LoadAssetBundleInfo(byte[] list)
    {
        try
        {
            var bundles = XDocument.Load(new MemoryStream(list)).Root!.Elements().Select(Read).ToArray();
            return bundles.Select(static bundle => bundle.Name).Distinct().Count() == bundles.Length ? bundles : throw new InvalidDataException("The list names a bundle twice.");
        }
        catch (XmlException fault)
        {
            throw new InvalidDataException($"The list of bundles is damaged: {fault.Message}", fault);
        }
    }

    private static AssetBundleInfo Read(XElement entry)
    {
        string name = Text("BundleName");
        if (!AssetBundleInfo.IsName(name))
            throw new InvalidDataException($"'{name}' is no name for a bundle.");

        // Numbers that cannot be read are 0: that one bundle then cannot be had, but all others can.
        _ = uint.TryParse(Text("CRC"), NumberStyles.None, CultureInfo.InvariantCulture, out uint crc);
        _ = long.TryParse(Text("BundleSize"), NumberStyles.None, CultureInfo.InvariantCulture, out long size);
        return new(name, crc, Text("URL"), size);

        string Text(string attribute) => entry.Attribute(attribute)?.Value ?? throw new InvalidDataException($"A bundle in the list has no {attribute}.");
    }
}
